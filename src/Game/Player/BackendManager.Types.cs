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

    /// <summary>Where the owner of a request finds its outcome.</summary>
    public sealed class WWWResponse
    {
        public string? response;
        public ResponseStatus responseStatus;
    }

    /// <summary>One request under construction or on its way.</summary>
    public sealed class WWWRequest(BackendManager backendManager, string op)
    {
        public readonly RequestForm form = new(op, Patch.AppVersion);
        public readonly bool isSaveOperation = op == SavePlayerOperationName;

        /// <summary>Automatic retries spent.</summary>
        public int index;

        /// <summary>It was signed anew after the server had refused it.</summary>
        public bool noAuthOccurred;

        /// <summary>Its latest signature is a code of the sign-in service, which takes the server longer to check.</summary>
        public bool authCodeUsed;

        /// <summary>Tells the owner to go on waiting.</summary>
        public Action<bool> waitForFlag = _ => { };

        public void AddField(string fieldName, string value, bool excludeFromHash = false) => form.AddField(fieldName, value, excludeFromHash);

        public void Authenticate() => authCodeUsed = backendManager.gameManager.securityManager.AuthenticateRequest(form, backendManager.authUniqueId);
    }
}
