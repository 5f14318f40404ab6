/*
 * Turns the command line into settings. Parse takes the arguments from left to right through a
 * queue, and an option that needs a value takes the next one from it; given twice, the later one
 * wins. Whatever can't be understood ends in an ArgumentException whose message is meant for the
 * person.
 */
using System.Globalization;
using System.Numerics;

namespace Quenmara;

/// <summary>What the person asked for on the command line.</summary>
sealed record Options
{
    public const string Help = """
        Quenmara, a role-playing game

          --data FOLDER     keep the game's data there
          --server URL      play on that server, whose address ends in /api/
          --size 1280x720   open the window that large
          --developer       show what only the game's developers need
          --help            show this text
        """;

    public bool Developer { get; private set; }
    public bool WantsHelp { get; private set; }
    /// <summary>
    /// Null unless --size was given.
    /// </summary>
    public Vector2? Size { get; private set; }

    /// <summary>None starts a server of the game's own.</summary>
    public string? Server { get; private set; }

    /// <summary>
    /// Holds unless --data replaces it.
    /// </summary>
    public string DataFolder { get; private set; } = Path.Combine(Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData), "quenmara");

    /// <exception cref="ArgumentException">Names the option that can't be understood.</exception>
    public static Options Parse(IEnumerable<string> arguments)
    {
        var options = new Options();
        var left = new Queue<string>(arguments);
        while (left.TryDequeue(out string? option))
        {
            switch (option)
            {
                case "--developer": options.Developer = true; break;
                case "--help": options.WantsHelp = true; break;
                case "--server": options.Server = ParseServer(Value()); break;
                // A relative folder is resolved against the current one here, so a later change of
                // that doesn't move the data.
                case "--data": options.DataFolder = Path.GetFullPath(Value()); break;
                case "--size": options.Size = ParseSize(Value()); break;
                // A value without its option ends up here too.
                default: throw new ArgumentException($"there is no option {option}; --help lists them");
            }

            // Takes the next argument as it stands, even one that begins with dashes; it fails
            // only when none is left.
            string Value() => left.TryDequeue(out string? value) ? value : throw new ArgumentException($"{option} needs a value");
        }
        return options;
    }

    /// <summary>
    /// The ending is compared with case, so the final slash and small letters matter. The text is
    /// returned as typed, not as Uri would write it.
    /// </summary>
    static string ParseServer(string text) =>
        Uri.TryCreate(text, UriKind.Absolute, out var uri) && (uri.Scheme is "http" or "https") && text.EndsWith(Operation.Root, StringComparison.Ordinal)
            ? text
            : throw new ArgumentException($"--server wants an address like http://localhost:5000/api/, not {text}");

    /// <summary>
    /// Only a small x separates the sides: 1280x720 gives two parts, 1280X720 a single one, which
    /// is refused.
    /// </summary>
    static Vector2 ParseSize(string text)
    {
        string[] sides = text.Split('x');
        if (sides.Length == 2 && Side(sides[0], out int width) && Side(sides[1], out int height)) return new(width, height);
        throw new ArgumentException($"--size wants a width and a height like 1280x720, not {text}");

        // Digits only: signs, spaces and separators are refused, as are 0 and numbers too large
        // for an int.
        static bool Side(string text, out int side) => int.TryParse(text, NumberStyles.None, CultureInfo.InvariantCulture, out side) && side > 0;
    }
}
