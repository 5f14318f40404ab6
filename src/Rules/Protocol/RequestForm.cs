using System.Text;

namespace Quenmara;

/// <summary>A request's fields in the order in which they were added, and the text that its hash is made of.</summary>
public sealed class RequestForm
{
    static readonly string[] NotHashed = ["op", "rndHash", "authCode", "sessionId", "token", "hash"];

    readonly List<KeyValuePair<string, string>> fields = [];
    readonly StringBuilder hashBuilder = new();

    public RequestForm(string op, string appVersion)
    {
        fields.Add(new("op", op));
        AddField("appVersion", appVersion);
    }

    /// <summary>A name may occur more than once; the last one counts.</summary>
    public IReadOnlyList<KeyValuePair<string, string>> Fields => fields;

    /// <summary>The hashed values one after the other.</summary>
    public string HashText => hashBuilder.ToString();

    public void AddField(string fieldName, string value, bool excludeFromHash = false)
    {
        try
        {
            ArgumentNullException.ThrowIfNull(value);
            fields.Add(new(fieldName, value));
            if (!excludeFromHash) hashBuilder.Append(value);
        }
        catch (Exception e)
        {
            throw new InvalidOperationException($"fieldName = {fieldName}, value = {value}", e);
        }
    }

    public void AddCredential(string authCode, string sessionId, string token, string hash)
    {
        fields.Add(new("authCode", authCode));
        fields.Add(new("sessionId", sessionId));
        fields.Add(new("token", token));
        fields.Add(new("hash", hash));
    }

    /// <summary>The text that the sender has hashed, worked out from the fields that arrived.</summary>
    public static string GetHashText(IEnumerable<KeyValuePair<string, string>> fields) =>
        string.Concat(fields.Where(field => !NotHashed.Contains(field.Key)).Select(field => field.Value));
}
