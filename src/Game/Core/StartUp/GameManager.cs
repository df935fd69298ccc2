namespace Quarn.Core;

/// <summary>The hub of the services that live as long as the game.</summary>
public sealed class GameManager
{
    const int LowEndBelowMegabytes = 3500;

    bool hasStartedUp;

    public static GameManager Instance => Game.State<GameManager>();

    /// <summary>True on a device with little memory, where lighter animations and effects are used.</summary>
    public static bool IsLowEndDevice => IsLowEnd(Game.Platform.Host);

    public IWorldSave WorldSave { get => field ??= OvraSerialization.Instance; set; }

    /// <summary>What is played now will be gone at the next start: the disk is full, or the data folder takes nothing.</summary>
    public bool IsNothingSaved => WorldSave.IsFailing || Game.Preferences.IsFailing;

    public VornServerAPI ServerAPI { get; } = new(new QuarnTokenProvider());

    public VersionStateManager VersionStateManager { get; } = new();

    /// <summary>Takes the host as an argument because the window needs this number before there is a game.</summary>
    public static int AntiAliasingSamplesOn(IHost host) => IsLowEnd(host) ? 2 : 8;

    /// <summary>Runs the start-up steps, which must precede the first place. Later calls do nothing.</summary>
    public void StartUp()
    {
        if (hasStartedUp) return;

        hasStartedUp = true;
        LocalAppMetrics.Init();
        new StartUpSteps(Game.Preferences, WorldSave).Run(PlaysetPlugin.WorldKey);
        LogHandler.Init(); // Only now, or a new exception would replace that of the last run before it is reported.
        LogTrail.Init();
        if (Quarn182HairLivepatch.IsEligible()) Quarn182HairLivepatch.Patch();
    }

    static bool IsLowEnd(IHost host) => host.SystemMemoryMegabytes < LowEndBelowMegabytes;
}
