namespace Quenmara.Server;

/// <summary>A reply that is only a code.</summary>
sealed class Failure : ServerResponse
{
    public Failure(int code) => this.code = code;
}
