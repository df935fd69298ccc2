namespace Quarn.Core;

/// <summary>The hub of the services that live as long as the game.</summary>
public sealed class GameManager
{
    const int LowEndBelowMegabytes = 3500;

    bool hasStartedUp;

    public static GameManager Instance => Game.State<GameManager>();

    /// <summary>Whoever has something lighter to offer on a weak device asks this.</summary>
    public static bool IsLowEndDevice => Game.Platform.Host.SystemMemoryMegabytes < LowEndBelowMegabytes;

    public static int AntiAliasingSamples => IsLowEndDevice ? 2 : 8;

    public IWorldSave WorldSave { get => field ??= OvraSerialization.Instance; set; }

    /// <summary>What must have happened before the first place is entered. Only the first call acts.</summary>
    public void StartUp()
    {
        if (hasStartedUp) return;

        hasStartedUp = true;
        new StartUpSteps(Game.Preferences, WorldSave, Game.Platform.Host).Run(PlaysetPlugin.WorldKey);
    }
}
