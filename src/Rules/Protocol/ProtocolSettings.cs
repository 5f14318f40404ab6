namespace Quenmara;

/// <summary>What game and server have agreed on, so that each recognises the other. Both need the same values.</summary>
public sealed record ProtocolSettings
{
    public static readonly ProtocolSettings Default = new();

    /// <summary>The game's number at the sign-in service: 12 digits.</summary>
    public string ApplicationId { get; init; } = "604913582770";

    /// <summary>Begins the text of every request's hash.</summary>
    public char HashPrefix { get; init; } = 'q';

    /// <summary>The alphabet of tokens: digits and Latin letters, each once.</summary>
    public string CharSet { get; init; } = "k7TfVw2bQxLz0mNcGdHs5eYjAa9RuPi3EoMrCg8SyBhDt4FnJv1KlUpW6XqZOI";

    // They choose, by a token's number, which part of the base token it is made of and how its letters move.
    public IReadOnlyList<uint> IndexMulRemapping { get; init; } = [7, 19, 3, 29, 11, 23, 5, 17];
    public IReadOnlyList<uint> IndexAddRemapping { get; init; } = [13, 2, 27, 8, 21, 30, 4, 16];

    /// <summary>Which 16 letters of the digest are sent.</summary>
    public int HashStringStart { get; init; } = 24;
}
