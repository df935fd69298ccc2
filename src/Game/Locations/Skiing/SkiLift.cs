/*
 * Moves each gondola in a straight line towards its current cable point, and on to the next once
 * it is close. Update drives this: Move covers the distance, while HeadOn advances the index,
 * wraps it round and reattaches the chair. IsRunning holds back the movement only; Start reads it
 * from the switches, and their events change it afterwards.
 */
namespace Quarn.Locations;

/// <summary>A chair lift: gondolas go round a closed chain of cable points, and any of its switches stops them.</summary>
public sealed class SkiLift : ComponentContainer, IUpdate
{
    public sealed class Gondola
    {
        [Authored] public ComponentContainer CC = null!;

        /// <summary>The cable point that it is heading for.</summary>
        [Authored] public int CurrentSection;
    }

    /// <summary>
    /// Indexes into LiftSections. HeadOn compares them with the point newly headed for, so the
    /// sound plays at that point as the gondola leaves the one before.
    /// </summary>
    const int FirstPillar = 0, SecondPillar = 12;
    const float Reached = 0.1f;

    /// <summary>The cable points in the order of travel. A gondola is sorted under the one that it heads for.</summary>
    [Authored] public Node[] LiftSections = [];

    [Authored] public Gondola[] Gondolas = [];
    [Authored] public float LiftSpeed = 5f;
    [Authored] public EffectObject[] ToggleButtons = [];
    [Authored] public MeshAnimator[] LiftWheelAnimators = [];
    [Authored] public PlayRandomClip PassPillarSound = new();

    [Reported] public bool IsRunning { get; private set; } = true;

    public void Update(float dt)
    {
        foreach (var gondola in Gondolas)
        {
            if (IsRunning) Move(gondola, LiftSpeed * dt);
            // Runs even while the lift stands still, so that a change of riders still updates the
            // sorting.
            KeepRidersInView(gondola.CC.DepthSorting);
        }
    }

    public override SerializableInternalCC ConstructSerializableObject() => new SerializableSkiLift();

    public override void CheckContent(Action<string> complain)
    {
        base.CheckContent(complain);
        // Move indexes LiftSections with CurrentSection unchecked, so a value outside the array
        // would throw there.
        if (Gondolas.Any(gondola => gondola.CurrentSection < 0 || gondola.CurrentSection >= LiftSections.Length))
            complain($"A gondola heads for a cable point that is not among the {LiftSections.Length} of {Node.Name}.");
    }

    protected override void TurnedOn()
    {
        base.TurnedOn();
        foreach (var button in ToggleButtons)
        {
            button.Tappable.OnTurnedOn += TurnOn;
            button.Tappable.OnTurnedOff += TurnOff;
        }
    }

    // The switches may start after the lift, so it reads their loaded state itself.
    protected override void Start()
    {
        base.Start();
        // Without switches All gives true, so such a lift runs; otherwise a single switch that is
        // off keeps it still at the start.
        IsRunning = ToggleButtons.All(button => button.Tappable.IsOn);
        TurnWheels(IsRunning);
    }

    protected override void TurnedOff()
    {
        base.TurnedOff();
        foreach (var button in ToggleButtons)
        {
            button.Tappable.OnTurnedOn -= TurnOn;
            button.Tappable.OnTurnedOff -= TurnOff;
        }
    }

    void TurnOn(bool silently, bool remotely)
    {
        IsRunning = true;
        TurnWheels(true);
    }

    void TurnOff(bool silently, bool remotely)
    {
        IsRunning = false;
        if (!silently) TurnWheels(false);
    }

    void TurnWheels(bool turn)
    {
        foreach (var wheel in LiftWheelAnimators)
        {
            if (turn) wheel.PlayReversed();
            else wheel.Stop();
        }
    }

    // An empty chair never passes before somebody's face.
    static void KeepRidersInView(DepthSort chair)
    {
        var order = chair.AttachedBases.Count > 0 ? DepthSort.SortOrder.Front : DepthSort.SortOrder.AheadParent;
        // Checked each frame, but the hierarchy is touched only when the wanted order differs.
        if (chair.SortInHierarchy != order) chair.UpdateInternalHierarchy(order);
    }

    void Move(Gondola gondola, float distance)
    {
        var node = gondola.CC.Node;
        if (Vector2.Distance(node.Position2D, LiftSections[gondola.CurrentSection].Position2D) < Reached) HeadOn(gondola);

        var way = LiftSections[gondola.CurrentSection].Position2D - node.Position2D;
        // The last step is cut to the way that remains: with 0.3 left and a distance of 0.5, the
        // gondola lands exactly on the point. This also keeps a zero vector from being normalised.
        node.Position2D += way.Length() > distance ? way.Normalized * distance : way;
    }

    void HeadOn(Gondola gondola)
    {
        gondola.CurrentSection = (gondola.CurrentSection + 1) % LiftSections.Length;
        var point = LiftSections[gondola.CurrentSection];
        // The "or" joins only the two constants, so settling mutes both pillars.
        if (gondola.CurrentSection is FirstPillar or SecondPillar && !Place.IsSettling) PassPillarSound.PlayAt(point);
        gondola.CC.AttachTo(point);
    }
}
