/*
 * Builds a small world from text and lets a test drop things and move fingers in it. The
 * constructor joins the caller's roots to a fixed place, starts a TestGame and lets two steps
 * pass; after that, Drop puts a thing somewhere and steps the game until it has landed.
 * Background, Camera and the finger methods read static state, so they answer for the running game
 * and need a Room that is not yet disposed. TestPerson is the person that surfaces act on, and
 * keeps some of what they asked so that a test can read it.
 */
namespace Quarn.Tests;

/// <summary>A place 60 wide with a floor from y -5.7 to -4.2, and a finger that is given points of the world.</summary>
sealed class Room : IDisposable
{
    /// <summary>
    /// The collider of a Ledge is 0.6 high and offset by -0.3, so its top lies at the ledge's own
    /// y. With the default width of 4 a ledge at x 0 reaches from -2 to 2, and a drop at x 9 misses
    /// it.
    /// </summary>
    const string Templates = """
        Brick: { is: Thing, drawing: "Playset/block-red", CollisionArea: { BoxTestRect: [[-0.5, 0], [0.5, 1]] } }
        Somebody: { is: Brick, Item: null, TestPerson: {
          Drag: { Enabled: true }, ScaleComponent: { ScaleTransform: Body }
          WorldCollisionDetector: { GroundCollisionBox: ".:CollisionArea", LayerMask: [Normal, Shelf, Chair, Bed] }
        } }
        Ledge: {
          takes: { type: Counter, width: 4 }
          BoxCollider: { Size: [$width, 0.6], Offset: [0, -0.3] }
          CollisionArea: { BoxTestRect: [[0, 0], [0.1, 0.1]] }
          WorldSurface: { SurfaceCollider: { Type: $type }, DepthSorting: { SortingType: Base } }
        }
        """;

    /// <param name="scrolling">Fields of the scrolling background.</param>
    public Room(string roots = "", string scrolling = "")
    {
        // Without the world save, so that things may have fields of their own.
        Play = TestGame.In(
            $$"""
            Place: { is: "Play scene", left: -30, right: 30, children: {
              Basics: null, Package: { is: "General package" }
              Scrolling: { CollisionArea#3: { BoxTestRect: [[-30, -50], [50, 50]] }, ScrollingBackground: { {{scrolling}} } }
            } }
            {{roots}}
            """,
            Templates);
        Play.Step(2);
    }

    public TestGame Play { get; }

    public ScrollingBackground Background => ScrollingBackground.GetInstance()!;

    public Node Camera => Game.MainCamera!.Node;

    public PlaysetObject this[string name] => Play.Get<PlaysetObject>(name);

    /// <summary>Lets a thing fall from a point, and waits until it lies still.</summary>
    public PlaysetObject Drop(string name, float x, float y)
    {
        var thing = LetGo(name, x, y);
        Settle(thing);
        return thing;
    }

    public PlaysetObject LetGo(string name, float x, float y)
    {
        var thing = this[name];
        // Comes before the move, so that the thing has left its old surface when the cast looks
        // for a new one.
        thing.Detach();
        thing.Node.Position2D = new(x, y);
        thing.BoxCastDown();
        return thing;
    }

    public void Settle(PlaysetObject thing)
    {
        // At least one step passes, even for a thing that is not in the air.
        Play.Step();
        Play.WaitUntil($"{thing.Node.Name} lies still", () => !thing.IsInTheAir);
    }

    public void Down(float x, float y, int finger = 1) => Report(Game.World.Input.FingerDown, x, y, finger);

    public void Move(float x, float y, int finger = 1) => Report(Game.World.Input.FingerMoved, x, y, finger);

    public void Up(int finger = 1)
    {
        // The finger is lifted where it last was. It must be down, as First throws when no touch
        // has its number.
        Game.World.Input.FingerUp(finger, Game.World.Input.Touches.First(touch => touch.Finger == finger).Position);
        Play.Step();
    }

    public void Dispose() => Play.Dispose();

    void Report(Action<int, Vector2> report, float x, float y, int finger)
    {
        report(finger, Game.MainCamera!.WorldToScreen(new(x, y)));
        Play.Step();
    }
}

/// <summary>Notes what surfaces ask of a person.</summary>
sealed class TestPerson : PlaysetObject, IPerson
{
    [Authored] public AgeSetting Age { get; set; } = AgeSetting.Kid;

    public Node Head => Node;

    public Node Face => Node;

    /// <summary>
    /// No method sets it back to "stands", so it tells how she was last posed, also after she has
    /// left the seat or bed.
    /// </summary>
    public string Pose { get; private set; } = "stands";

    public (DirectionX Legs, DirectionX Arms) Limbs { get; private set; }

    public void SitReact(WorldSurface seat, bool react) => Pose = "sits";

    public override void BedReact(
        DirectionX bedDirection, bool animateFace, bool rotate, bool animateArms, bool playSoundAndParticles) => Pose = "sleeps";

    public void HideLegs(DirectionX legs) => Limbs = Limbs with { Legs = legs };

    public void RaiseArms(DirectionX arms) => Limbs = Limbs with { Arms = arms };

    public void SortBehind(Node? part) { }

    public void PublicOnMove(Touch touch) { }

    public void PublicOnHold(Touch touch) { }

    public void PublicOnRelease() { }
}
