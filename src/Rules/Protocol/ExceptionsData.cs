namespace Quenmara;

/// <summary>The errors that the device has kept since the last player load, oldest first.</summary>
public sealed class ExceptionsData
{
    /// <summary>The first errors tell the most; all others are counted only.</summary>
    const int MaxCount = 10;

    const int MaxTextLength = 4000;

    public sealed class ExceptionDesc
    {
        public string userId = "";

        /// <summary>In seconds since the game's first day.</summary>
        public uint exceptionDateTime;

        public byte logType;
        public string logString = "";
        public string stackTrace = "";

        /// <summary>How often the same error came again.</summary>
        public uint repeats;

        public string EncodeAsString() => $"{userId}@{exceptionDateTime}@{logType}@{logString}{(repeats == 0 ? "" : $" ({repeats + 1} times)")}@{stackTrace}";
    }

    public ExceptionDesc[] exceptions = [];

    /// <summary>Keeps an error, or counts one that is known.</summary>
    public void Add(ExceptionDesc error)
    {
        (error.logString, error.stackTrace) = (Cut(error.logString), Cut(error.stackTrace));
        if (exceptions.FirstOrDefault(old => old.logString == error.logString && old.stackTrace == error.stackTrace) is { } known) known.repeats++;
        else if (exceptions.Length < MaxCount) exceptions = [.. exceptions, error];
    }

    /// <summary>Small enough to travel with a request, whatever an older game has kept.</summary>
    public string EncodeAsString()
    {
        foreach (var error in exceptions) (error.logString, error.stackTrace) = (Cut(error.logString), Cut(error.stackTrace));
        return string.Join('%', exceptions.Take(MaxCount).Select(e => e.EncodeAsString()));
    }

    static string Cut(string text) => text.Length <= MaxTextLength ? text : text[..MaxTextLength];
}
