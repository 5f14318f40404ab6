/*
 * Turns a form-encoded body into fields and keeps them twice: as a list in the order sent, with
 * repeats, for the hash, and as a dictionary for lookups by name. Read is the only way to make
 * one.
 */
using System.Net;

namespace Quenmara.Server;

/// <summary>A request's fields in the order in which they were sent. Of repeated ones the last counts.</summary>
public sealed class Form
{
    readonly List<KeyValuePair<string, string>> fields;
    readonly Dictionary<string, string> last = [];

    Form(List<KeyValuePair<string, string>> fields)
    {
        this.fields = fields;
        // Later values overwrite earlier ones: a=1&a=2 gives 2, while the list keeps both.
        foreach (var (name, value) in fields) last[name] = value;
    }

    /// <exception cref="BadRequestException">A field is missing.</exception>
    public string this[string name] => last.GetValueOrDefault(name) ?? throw new BadRequestException($"{name} is missing");

    public string HashText => RequestForm.GetHashText(fields);

    /// <summary>
    /// True for a field with an empty value too.
    /// </summary>
    public bool Has(string name) => last.ContainsKey(name);

    public static async Task<Form> Read(Stream body, CancellationToken cancel)
    {
        using var reader = new StreamReader(body);
        return new(Parse(await reader.ReadToEndAsync(cancel)));
    }

    static List<KeyValuePair<string, string>> Parse(string text)
    {
        var fields = new List<KeyValuePair<string, string>>();
        foreach (var range in text.AsSpan().Split('&'))
        {
            var pair = text.AsSpan()[range];
            if (pair.IsEmpty) continue;
            // Only the first sign divides: a=b=c is a with b=c, and a alone has an empty value.
            int equals = pair.IndexOf('=');
            fields.Add(equals < 0 ? new(Decode(pair), "") : new(Decode(pair[..equals]), Decode(pair[(equals + 1)..])));
        }
        return fields;
    }

    /// <summary>Most fields are plain numbers.</summary>
    static string Decode(ReadOnlySpan<char> text) => text.ContainsAny('%', '+') ? WebUtility.UrlDecode(text.ToString()) : text.ToString();
}
