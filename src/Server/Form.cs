using System.Globalization;
using System.Net;

namespace Quenmara.Server;

/// <summary>A request's fields in the order in which they were sent. Of repeated ones the last counts.</summary>
public sealed class Form
{
    readonly KeyValuePair<string, string>[] fields;
    readonly Dictionary<string, string> last = [];

    Form(KeyValuePair<string, string>[] fields)
    {
        this.fields = fields;
        foreach (var (name, value) in fields) last[name] = value;
    }

    /// <exception cref="BadRequestException">A field is missing.</exception>
    public string this[string name] => last.GetValueOrDefault(name) ?? throw new BadRequestException($"{name} is missing");

    public string HashText => RequestForm.GetHashText(fields);

    public bool Has(string name) => last.ContainsKey(name);

    public uint Number(string name) =>
        uint.TryParse(this[name], NumberStyles.None, CultureInfo.InvariantCulture, out uint number) ? number : throw new BadRequestException($"{name} is no number");

    public static async Task<Form> Read(Stream body, CancellationToken cancel)
    {
        using var reader = new StreamReader(body);
        string text = await reader.ReadToEndAsync(cancel);
        return new([.. text.Split('&', StringSplitOptions.RemoveEmptyEntries).Select(Field)]);

        static KeyValuePair<string, string> Field(string pair)
        {
            int equals = pair.IndexOf('=');
            return equals < 0 ? new(WebUtility.UrlDecode(pair), "") : new(WebUtility.UrlDecode(pair[..equals]), WebUtility.UrlDecode(pair[(equals + 1)..]));
        }
    }
}
