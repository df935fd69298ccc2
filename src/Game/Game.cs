using Quarn.Qa;

namespace Quarn;

/// <summary>
/// One running game. It owns all state, so that a test can start and end many and nothing is left over.
/// The static members are thin fronts that read <see cref="Current"/>.
/// </summary>
public sealed class Game : IDisposable
{
    static Game? current;
    static int stateKinds;

    readonly Platform platform;
    readonly World world;
    readonly Preferences preferences;
    readonly Stack<IDisposable> toDispose = new();
    object?[] states = [];

    /// <summary>
    /// Makes the game with an empty scene. <see cref="Launch"/> then starts it as a player sees it, with the intro.
    /// </summary>
    public Game(Platform platform)
    {
        if (current is not null) throw new InvalidOperationException("A game is running already. Dispose of it first.");

        this.platform = platform;
        preferences = new(platform.Data);
        world = new(
            platform.Content, platform.Seed, platform.StartTime, platform.Age, platform.IsPlaying, platform.Kinds,
            platform.Problems);
        NewerWorldException.ThrowIfNewer(platform.Data, world.Content);
        world.Screen.WindowSize = platform.WindowSize;
        if (platform.IsPlaying) world.Scenes.LeaveOut = DefaultStates.IsLeftOut;
        world.Scenes.Unloaded += _ => preferences.Flush();
        world.App.CameToRest += preferences.Flush;
        if (platform.SoundDevice is { } device) toDispose.Push(new SoundThread(world.Listener.Mixer, device));
        current = this;
    }

    public static Game Current => current ?? throw new InvalidOperationException("No game is running.");

    public static Platform Platform => Current.platform;

    public static World World => Current.world;

    public static Clock Time => World.Time;

    public static Chance Random => World.Random;

    public static Screen Screen => World.Screen;

    /// <summary>The camera that the child plays through; null between scenes.</summary>
    public static Camera? MainCamera => World.Stage.MainCamera;

    public static SceneLoader Scenes => World.Scenes;

    public static ContentLibrary Content => World.Content;

    public static Preferences Preferences => Current.preferences;

    /// <summary>
    /// This game's single object of a type, made on first use and disposed of with the game. Cheap enough for every step.
    /// </summary>
    public static T State<T>() where T : class, new()
    {
        var states = Current.states;
        var slot = StateSlot<T>.Index;
        return slot < states.Length && states[slot] is { } state ? (T)state : Current.Keep(slot, new T());
    }

    /// <summary>The <see cref="State{T}"/> of every class that implements the interface. Too slow for every step.</summary>
    public static List<T> AllStates<T>() where T : class => [.. Platform.Kinds.AllOf(typeof(T))
        .Select(kind => (T)typeof(Game).GetMethod(nameof(State))!.MakeGenericMethod(kind).Invoke(null, null)!)];

    public void Launch() => world.Scenes.Load("Launch");

    public void Step()
    {
        if (platform.HasDevelopersTool) State<QASceneTrigger>().WatchKey();
        world.Step();
        if (world.Time.StepNumber % Clock.StepsPerSecond == 0) preferences.FlushInBackground();
    }

    /// <summary>Quits the game, saving the world first.</summary>
    public void Dispose()
    {
        if (current != this) return;

        try
        {
            world.Dispose();
            while (toDispose.TryPop(out var state)) state.Dispose();
            preferences.Flush();
        }
        finally
        {
            current = null;
        }
    }

    T Keep<T>(int slot, T state) where T : class
    {
        if (slot >= states.Length) Array.Resize(ref states, stateKinds);
        states[slot] = state;
        if (state is IDisposable disposable) toDispose.Push(disposable);
        return state;
    }

    static class StateSlot<T>
    {
        public static readonly int Index = Interlocked.Increment(ref stateKinds) - 1;
    }
}
