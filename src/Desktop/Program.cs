using Quarn;
using Quarn.Desktop;

Log.Written += entry => Console.Error.WriteLine(entry);
try
{
    using var window = new GameWindow("Quarn", 1280, 720);
    var content = ContentPack.Open(Path.Join(AppContext.BaseDirectory, "../../../../content/quarn.pack"));
    var data = new Folder(Path.Join(Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData), "Quarn"));
    using var game = new Game(new(content, data) { WindowSize = window.Size, SoundDevice = new SdlSoundDevice() });
    if (args is [var title]) Game.Scenes.Load(title);
    else game.Launch();

    new PlayLoop(window, game).Run();
    return 0;
}
catch (NoDisplayException error)
{
    Console.Error.WriteLine(error.Message);
    return 1;
}
