using System.Globalization;

namespace Quenmara;

/// <summary>The errors that the device has kept since the last player load, oldest first.</summary>
public sealed class ExceptionsData
{
    public sealed class ExceptionDesc
    {
        public string userId = "";

        /// <summary>In seconds since the game's first day.</summary>
        public uint exceptionDateTime;

        public byte logType;
        public string logString = "";
        public string stackTrace = "";

        public string EncodeAsString() =>
            string.Create(CultureInfo.InvariantCulture, $"{userId}@{exceptionDateTime}@{logType}@{logString}@{stackTrace}");
    }

    public ExceptionDesc[] exceptions = [];

    public string EncodeAsString() => string.Join('%', exceptions.Select(e => e.EncodeAsString()));
}
