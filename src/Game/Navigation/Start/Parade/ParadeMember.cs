namespace Quarn.Navigation;

/// <summary>
/// One kind of passer-by on the start screen. All that it shows are copies of templates without a save record, which end with
/// the scene.
/// </summary>
public abstract class ParadeMember : Component, IUpdate, ILateUpdate
{
    const float Jitter = 0.5f;

    /// <summary>The ends of the lane, both out of sight. All members of a parade share one origin and scale.</summary>
    [Authored] public Vector2 StartPosition, EndPosition;

    readonly List<(PlaysetObject Thing, Node Shadow)> shadows = [];
    PlayButton? playButton;

    public bool Started { get; private set; }

    /// <summary>How many have set out from the start of the lane.</summary>
    [Reported] public int Departures { get; protected set; }

    protected bool PlayWasPressed => playButton is { HasBeenPressed: true };

    /// <summary>The parade's people, who also lend riders.</summary>
    protected StartScreenCharacters People => field ??= Node.Parent!.GetInChildren<StartScreenCharacters>()!;

    public void Update(float dt)
    {
        if (Started) Advance(dt);
    }

    // A shadow is a part of its thing, and would hop and waddle with it.
    public void LateUpdate(float dt)
    {
        foreach (var (thing, shadow) in shadows)
        {
            if (thing.Node.Parent?.Get<ParadeMember>() is not { } lane) continue;

            shadow.Position2D = lane.Node.PointToWorld(lane.StartPosition with { X = thing.Node.LocalX });
            shadow.Angle = 0f;
        }
    }

    protected sealed override void Start()
    {
        playButton = Game.Scenes.Find<PlayButton>();
        MakeCopies();
        Run(BeginWhenCopiesHaveStarted());
    }

    protected abstract void MakeCopies();

    protected abstract void Begin();

    protected abstract void Advance(float dt);

    /// <summary>Makes a copy that waits at the start of the lane and ignores fingers.</summary>
    protected T Copy<T>(Template template, bool takesTaps = false) where T : PlaysetObject
    {
        var thing = template.Instantiate(Node, node => node.LocalXY = StartPosition).Need<T>();
        thing.Drag.Enabled = false;
        if (!takesTaps)
            foreach (var parser in thing.Node.GetAllInChildren<TouchInputParser>()) parser.SetTouchBusy(this, true);
        if (thing.Node.GetInChildren<ContactShadow>() is { } shadow) shadows.Add((thing, shadow.Node));
        return thing;
    }

    /// <summary>Takes the thing off whatever carries it, and stands it upright at the start of the lane.</summary>
    protected void Park(PlaysetObject thing)
    {
        thing.Detach();
        thing.Node.SetParent(Node);
        thing.Node.LocalAngle = 0f;
        Place(thing, StartPosition.X);
    }

    protected void Place(PlaysetObject thing, float x)
    {
        thing.Node.LocalXY = StartPosition with { X = x };
        thing.DepthSorting.Sort();
    }

    /// <summary>Where those stand who are under way already when the screen opens.</summary>
    protected IEnumerable<float> LinePlaces(float distance)
    {
        for (var x = StartPosition.X + distance; x < EndPosition.X; x += distance)
            yield return x + Game.Random.Range(-Jitter, Jitter);
    }

    protected void SendWalking(Walking walking, RangeFloat speed)
    {
        walking.WalkSpeed = speed.GetRandomValueInRange();
        walking.WalkTo(EndPosition, walkSpeedModifier: 0.5f);
    }

    IEnumerator<Wait> BeginWhenCopiesHaveStarted()
    {
        yield return Wait.NextStep;
        yield return Wait.NextStep;
        Begin();
        Started = true;
    }
}
