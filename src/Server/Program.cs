// The server by itself, for several players.
using Quenmara.Server;

const string Help = """
    Quenmara's server, for several players

      --address http://0.0.0.0:5000     listen there; without it, only this computer reaches the server
      --public https://play.example     the address that players use, where a router or a proxy stands before the server
      --data FILE                       keep the players there
      --help                            show this text
    """;

try
{
    // Looked for before the options are read, so --help is answered even beside a wrong option.
    if (args.Contains("--help"))
    {
        Console.WriteLine(Help);
        return 0;
    }
    // ReadSettings runs first, so a bad option ends in the catch below before any server exists.
    // However this block is left, await using disposes of the server.
    await using var server = GameServer.Start(ReadSettings());
    if (server.Notice != null) Console.Error.WriteLine(server.Notice);
    Console.WriteLine($"Quenmara's server listens at {server.UrlPrefix}");
    await server.WaitForShutdown();
    return 0;
}
catch (ServerException e)
{
    Console.Error.WriteLine(e.Message);
    return 1;
}

ServerSettings ReadSettings()
{
    // A fixed port and a file, whereas ServerSettings by itself takes a free port and keeps
    // nothing.
    var settings = new ServerSettings { Address = "http://127.0.0.1:5000", DataFile = "quenmara.db" };
    var left = new Queue<string>(args);
    // Value() takes from the same queue, so after "--data x" the loop goes on with the option
    // behind x. Each round changes the settings of the round before, so the last of a repeated
    // option counts.
    while (left.TryDequeue(out string? option))
    {
        settings = option switch
        {
            "--address" => settings with { Address = Value() },
            "--public" => settings with
            {
                PublicAddress = Uri.TryCreate(Value(), UriKind.Absolute, out var address) ? address : throw new ServerException("--public wants an address like https://play.example"),
            },
            "--data" => settings with { DataFile = Value() },
            _ => throw new ServerException($"There is no option {option}; --help lists them."),
        };

        string Value() => left.TryDequeue(out string? value) ? value : throw new ServerException($"{option} needs a value.");
    }
    return settings;
}
