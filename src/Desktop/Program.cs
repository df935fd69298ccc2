/*
 * Starts the game and turns the outcome into an exit code: 0 when all went well, 1 for a failed
 * start or run, 2 for a wrong command line. The data folder is claimed before the log, window and
 * network are made. They are disposed in reverse, so the claim is given up last.
 */
using Quarn;
using Quarn.Core;
using Quarn.Desktop;
using Quarn.Host;

var isForPerson = false;
try
{
    var options = Options.Parse(args);
    if (options.WantsHelp)
    {
        Console.WriteLine(Options.Usage);
        return 0;
    }

    isForPerson = !options.IsRobot;
    SystemLibraries.Require();
    if (!options.IsHeadless) CodeWarmUp.Begin();
    var openingContent = Task.Run(Installation.OpenContent); // While the window opens.
    using var data = new DataFolder(options);
    using var log = new LogFile(data.Folder);
    var host = options.IsRobot
        ? new DesktopHost(SystemLanguages.Ask)
        : new DesktopHost(SystemLanguages.Ask) { Clipboard = Outside.CopyToClipboard, Browser = Outside.OpenAddress };
    using var window = options.IsHeadless
        ? null
        : new GameWindow("Quarn", options.Size, GameManager.AntiAliasingSamplesOn(host));
    // Blocks instead of awaiting, which keeps the rest on the main thread, where the sound device
    // wants to be made. GetResult rethrows the ContentException itself, unwrapped, so StartFailure
    // can recognise it.
    var content = openingContent.GetAwaiter().GetResult();
    using var network = ServerChoice.Connect(options.Server, content, data.Folder);
    var platform = new Platform(content, data.Folder)
    {
        Host = host,
        Network = network,
        HasDevelopersTool = Installation.IsCheckout,
        PictureTaker = window?.PictureTaker ?? new FlatPictureTaker(),
        WindowSize = window?.Size ?? options.Size!.Value,
    };

    // A person's run has a window, since Parse refuses --headless without a robot.
    var wentWell = options.IsRobot
        ? RobotRun.Play(options, platform with { Seed = options.Seed ?? platform.Seed }, window, log)
        : PersonRun.Play(platform with { Seed = options.Seed ?? Environment.TickCount }, window!, options.Place);
    return wentWell ? 0 : 1;
}
catch (UsageException error)
{
    Console.Error.WriteLine(error.Message);
    return 2;
}
catch (Exception error)
{
    StartFailure.Tell(error, inWindow: isForPerson);
    return 1;
}
