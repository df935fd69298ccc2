/*
 * Drives the hood with routines for its travel and with Update for its shaking. A tap reads the
 * toggle to choose between lowering and lifting, and MoveIt then flips that toggle as the travel
 * begins. Both write the node's position, so IsShaking keeps them apart: it is set only after the
 * hood is down, and cleared before it rises.
 */
namespace Quarn.Locations;

/// <summary>
/// A dishwasher's hood. A tap lowers it over the rack, where it shakes; the next lifts it, and all on the rack sparkles.
/// </summary>
public sealed class DishWasher : ComponentContainer, IUpdate
{
    const float OpenY = 2.44f, ClosedY = 0.18f;
    const float ShakeInterval = 0.05f, ShakeReach = 0.05f, ShakeDegrees = 2.5f;

    /// <summary>On while it washes. It is not saved.</summary>
    [Authored] public TappableObject Tappable = new();

    /// <summary>The rack.</summary>
    [Authored] public WorldSurface Contents = null!;

    /// <summary>The seconds that the hood takes down, and up.</summary>
    [Authored] public float CloseTime = 0.5f;

    /// <summary>An effect that removes itself.</summary>
    [Authored] public Template? ItemShimmerParticles;

    [Authored] public PlayRandomClip ShimmerSound = new();

    TouchInputParser touchParser = null!;
    Vector2 shakeStartPos, goalPos;
    float startAngle, goalAngle, shakeTime;

    [Reported] public bool IsShaking { get; private set; }

    public void Update(float dt)
    {
        if (!IsShaking) return;

        // A long frame can use up several intervals: from 0, a dt of 0.12 picks goals twice and
        // leaves 0.02, which is 0.4 of the way to the last goal.
        for (shakeTime += dt; shakeTime >= ShakeInterval; shakeTime -= ShakeInterval) SetNewGoals();
        Node.LocalXY = Vector2.Lerp(shakeStartPos, goalPos, shakeTime / ShakeInterval);
        Node.LocalAngle = float.Lerp(startAngle, goalAngle, shakeTime / ShakeInterval);
    }

    protected override void Created()
    {
        base.Created();
        Contents.AllowPets = false;
        touchParser = Node.Need<TouchInputParser>();
        touchParser.OnRelease += OnRelease;
    }

    protected override void TurnedOn()
    {
        base.TurnedOn();
        Tappable.Enable(touchParser);
    }

    protected override void Start()
    {
        base.Start();
        startAngle = Node.LocalAngle;
        Tappable.Start();
        ScrollingBackground.RegisterFallthrough(touchParser);
    }

    protected override void TurnedOff()
    {
        base.TurnedOff();
        Tappable.Disable();
        ScrollingBackground.ReleaseFallthrough(touchParser);
    }

    void OnRelease(Touch touch, bool insideTouchArea)
    {
        if (touch.IsTap) StartCountedRoutine(Tappable.IsOn ? TurnOff() : TurnOn());
    }

    IEnumerator<Wait> TurnOn()
    {
        yield return Run(MoveIt(ClosedY));
        // Taken only now that the hood is down, since each shake is measured from here.
        shakeStartPos = Node.LocalXY;
        SetNewGoals();
        IsShaking = true;
    }

    IEnumerator<Wait> TurnOff()
    {
        // Must come before the lift, or Update would keep pulling the hood back to the rack.
        IsShaking = false;
        foreach (var thing in Contents.AttachedThings) Shimmer(thing);
        ShimmerSound.Play();
        yield return Run(MoveIt(OpenY));
    }

    IEnumerator<Wait> MoveIt(float moveTo)
    {
        touchParser.SetTouchBusy(this, true);
        Tappable.SwitchState();
        var from = Node.LocalY;
        foreach (var t in CloseTime > 0f ? RoutineUtils.ZeroToOne(CloseTime) : [])
        {
            Node.LocalY = float.Lerp(from, moveTo, t);
            yield return Wait.NextStep;
        }
        touchParser.SetTouchBusy(this, false);
    }

    /// <summary>
    /// Goes through the containers of an item and whatever lies in them, at any depth, so a cup on
    /// a tray gets a burst of its own. Without a sort area, the burst is at the thing's node.
    /// </summary>
    void Shimmer(ComponentContainer thing)
    {
        if (thing is Item item)
            foreach (var container in item.MyContainers)
                foreach (var inside in container.Contents)
                    Shimmer(inside);

        var middle = thing.DepthSorting.SortArea?.GetWorldCenter() ?? thing.Node.Position2D;
        ItemShimmerParticles?.BurstAt(middle);
    }

    /// <summary>
    /// Goals are offsets from the resting pose, not from the last goal, so the shaking can't drift:
    /// it stays within 0.05 units and 2.5 degrees.
    /// </summary>
    void SetNewGoals()
    {
        goalPos = shakeStartPos + Game.Random.InsideUnitCircle * ShakeReach;
        goalAngle = startAngle + Game.Random.Range(-ShakeDegrees, ShakeDegrees);
    }
}
