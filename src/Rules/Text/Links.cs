namespace Quenmara;

/// <summary>The addresses that texts lead to. Whoever runs the game for others enters their own.</summary>
public static class Links
{
    public const string Site = "https://example.org/";
    public const string Community = "https://example.org/community";
    public const string Friends = "https://example.org/friends";
    public const string Pictures = "https://example.org/pictures";
    public const string Posts = "https://example.org/posts";
    public const string Email = "help@example.org";
}
