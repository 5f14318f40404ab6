namespace Quenmara;

/// <summary>The service that knows who plays.</summary>
public interface ISignIn
{
    /// <summary>None while nobody is signed in.</summary>
    string? UserId { get; }

    string UserName { get; }

    /// <summary>Answers whether the player was signed in.</summary>
    void SignIn(Action<bool> answer);

    /// <summary>Answers with a new one-time code for the server.</summary>
    void RequestCode(Action<string> answer);
}
