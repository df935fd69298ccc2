using Quarn.Serve;
using Quarn.Server;

var port = 5180;
var data = Path.Join(Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData), "Quarn");
foreach (var option in args.Chunk(2))
{
    // A last option without its value comes as a chunk of one and fails, as does a port above
    // 65535. Port 0 takes a free one, so the address printed later is the server's own.
    if (option is ["--port", var text] && ushort.TryParse(text, out var number)) port = number;
    else if (option is ["--data", var folder]) data = folder;
    else return Fail("./serve [--port N] [--data DIR]    runs the stand-in server on 127.0.0.1");
}

try
{
    Log.Written += entry => Console.WriteLine(entry);
    var content = ContentPack.Open(Path.Join(AppContext.BaseDirectory, "../../../../content/quarn.pack"));
    var handler = new StandInServer(content, new Folder(data).Sub(StandInServer.FolderName), () => DateTime.Now);
    handler.Asked += Console.WriteLine;
    using var server = new WebServer(handler, port);
    Console.WriteLine($"Play against it with: ./play --server {server.Address}");
    server.WaitForShutdown();
    return 0;
}
catch (Exception error) when (error is IOException or ContentException)
{
    return Fail(error.Message);
}

static int Fail(string message)
{
    Console.Error.WriteLine(message);
    return 1;
}
