namespace Quenmara;

public sealed partial class BackendManager
{
    public enum ResponseStatus : byte
    {
        Created, Running, Completed, Error,

        /// <summary>No connection, or no answer in time.</summary>
        Timeout,

        Maintenance, NoAuth, InvalidVersion, RestartRequired,

        /// <summary>There was no network when the request was to be sent.</summary>
        Unreachable,
    }

    /// <summary>One question to the server, from its first field to its answer.</summary>
    public sealed class WWWRequest(BackendManager backendManager, string op)
    {
        public readonly RequestForm form = new(op, Patch.AppVersion);

        /// <summary>Automatic retries spent.</summary>
        public int index;

        /// <summary>It was signed anew after the server had refused it.</summary>
        public bool noAuthOccurred;

        /// <summary>Its latest signature is a code of the sign-in service, which takes the server longer to check.</summary>
        public bool authCodeUsed;

        public ResponseStatus responseStatus;

        /// <summary>What the server has written.</summary>
        public string? response;

        /// <summary>Tells who has asked what came of it.</summary>
        public Action deliver = () => { };

        public void AddField(string fieldName, string value, bool excludeFromHash = false) => form.AddField(fieldName, value, excludeFromHash);

        public void Authenticate() => authCodeUsed = backendManager.gameManager.securityManager.AuthenticateRequest(form, backendManager.authUniqueId);
    }
}
