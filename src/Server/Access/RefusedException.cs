using System.Net;

namespace Quenmara.Server;

/// <summary>Who asks isn't let in; the reply says no more than this status.</summary>
public sealed class RefusedException(HttpStatusCode status) : Exception
{
    public readonly HttpStatusCode status = status;
}
