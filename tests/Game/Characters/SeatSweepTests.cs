/*
 * Sweeps the seats and beds of a place in a running game and collects a text for each combination
 * that goes wrong. One theory drops a load on a seat, sets a sitter on it through Try and lets
 * FaultOf judge how much of both is drawn. The other carries a character there by finger through
 * LetGo and checks its holder and face. Both start with EnterAlone, and each attempt destroys what
 * it made before the next begins. A null from Try or LetGo means no fault, which includes attempts
 * that were skipped.
 */
namespace Quarn.Tests;

/// <summary>Whoever sits or lies down anywhere in the town buries nothing, and nothing that lies there hides a face.</summary>
public sealed class SeatSweepTests
{
    /// <summary>
    /// LeastInView is a share of a drawing, from 0 to 1; Falls caps the wait for a fall to end, and
    /// Settles is the rest added after it.
    /// </summary>
    const float LeastInView = 0.3f, Falls = 3f, Settles = 1f;
    const float LeastOfFace = 0.45f; // In the hole of a cut-out wall eyes and mouth are seen, but not quite half of a wide face.
    const float Passes = 4f; // A chair lift may be behind a mast.

    static readonly string[] Loads = ["Teddy", "Red apple", "Cat", "Pyjamas"];
    static readonly string[] Sitters = ["Mina", "Bruno", "Pip"];

    public static TheoryData<string> Places => [.. Titles.OfPlaces(TestGame.Shipped)];

    /// <summary>
    /// Worked out anew at each enumeration, so callers take a list before they start moving things
    /// about. Seats under the same drawing with the same authored name count as one; a seat without
    /// a drawing is its own key and is kept.
    /// </summary>
    static IEnumerable<SurfaceCollider> FreeSeats => WorldSurface.ChairColliders.Concat(WorldSurface.BedColliders)
        .Where(seat => seat.WorldSurface!.AttachedThings.Count == 0 && !seat.WorldSurface.IsSeatTaken)
        // Not in the fly loft.
        .Where(seat => ScrollingBackground.GetInstance()!.Range.TouchArea.Contains(seat.Collider.Bounds.Center))
        .DistinctBy(seat => (seat.Node.Parent!.Get<SvgMeshInterface>()?.Drawing ?? (object)seat, seat.Node.AuthoredName));

    [Theory]
    [MemberData(nameof(Places))]
    public void What_lies_on_a_seat_or_bed_stays_in_view(string place)
    {
        using var game = EnterAlone(place);
        var faults = new List<string>();
        // Narrower than FreeSeats: seats of equal name whose base objects share a template are
        // tried once, because loads times sitters makes twelve attempts for each seat.
        var oneOfEachRide = FreeSeats.DistinctBy(seat => (seat.Owner.GetBaseObject()!.Node.Template, seat.Node.AuthoredName));
        foreach (var seat in oneOfEachRide.ToList())
            foreach (var load in Loads)
                foreach (var sitter in Sitters)
                    if (Try(game, seat, load, sitter) is { } fault) faults.Add($"{sitter} on {load} on {seat.Node}: {fault}");
        // Asserted after the whole sweep, so one run lists all faults of the place instead of
        // ending at the first.
        Assert.True(faults.Count == 0, string.Join('\n', faults));
    }

    [Theory]
    [MemberData(nameof(Places))]
    public void Whoever_is_let_go_over_a_seat_or_bed_rests_there_and_is_seen(string place)
    {
        using var game = EnterAlone(place);
        var fingers = new Fingers(game.Session);
        var faults = new List<string>();
        foreach (var seat in FreeSeats.Where(seat => seat.WorldSurface!.CanHaveCharacterOnIt).ToList())
            foreach (var sitter in (string[])[.. Sitters, "Mossel"])
                foreach (var height in HeightsOfPillow(seat))
                    if (LetGo(game, fingers, seat, sitter, height) is { } fault) faults.Add($"{sitter} on {seat.Node}: {fault}");
        Assert.True(faults.Count == 0, string.Join('\n', faults));
    }

    /// <summary>
    /// The characters of the place are removed so that none of them takes a seat or covers one.
    /// They are copied to an array first because destroying them may change the collection. The
    /// caller disposes the game.
    /// </summary>
    static TestGame EnterAlone(string place)
    {
        var game = new TestGame();
        game.Robot.Play($"goto \"{place}\"");
        foreach (var person in Character.AllInScene.ToArray()) OvraDestroyer.Destroy(person);
        game.Step(2);
        return game;
    }

    // A child holds a sleeper's head, and lets go at the pillow's foot or at its top.
    static float[] HeightsOfPillow(SurfaceCollider seat) =>
        seat.Type != SurfaceType.Bed ? [0f] : [0.2f, seat.Node.Get<Bedding>() is { Pillow: not null } ? 0.9f : 0.5f];

    /// <summary>Carries somebody by the face to where it is to be.</summary>
    static string? LetGo(TestGame game, Fingers fingers, SurfaceCollider seat, string sitter, float pillow)
    {
        // The seats were listed before the sweep, and earlier attempts may have removed or hidden
        // one since.
        if (!seat.Node.Exists() || !seat.Node.ActiveInTree) return null;
        if (SceneBlocker.Hides(seat.Collider.Bounds.Center, seat.Node.Z)) return null;

        var (camera, background) = (Game.MainCamera!, ScrollingBackground.GetInstance()!);
        // The character is made at the centre of the view, so the camera must reach the seat first
        // for face and goal to have usable screen points.
        background.SetCameraPosClampedToScene(seat.Node.X, camera.Node.Y);
        game.Step(2);
        var person = Make<Character>(sitter, background.View.Center);
        person.Touched = true; // Or it would look for a seat of its own.
        person.DepthSorting.ForceToFront = true;
        game.Step(2);
        string? fault = null;
        if (seat.WorldSurface!.IsAllowedToAttach(person))
        {
            var face = person.FaceAnimator.Node.Position2D;
            // A bed mirrored by a negative X scale has its head on the other side, so the side is
            // flipped before it becomes a sign.
            var toHead = seat.WorldSurface.BedHeadSide.MirroredIf(seat.Node.Scale.X < 0f) == DirectionX.Right ? 1f : -1f;
            // Offset of the face from the middle of the seat's top edge. On a bed it lies 0.6
            // short of the head end: a bed 4 wide with its head to the right gives x = 4 / 2 - 0.6
            // = 1.4. On a chair it is the height of the face above the top of the sitting area,
            // which brings that area's top level with the seat.
            var fromTop = seat.Type == SurfaceType.Bed
                ? new Vector2(toHead * (seat.Collider.Bounds.Width / 2f - 0.6f), pillow)
                : new Vector2(0f, face.Y - person.SitDetectionArea.WorldRect.Max.Y);
            fingers.Down(1, camera.WorldToScreen(face));
            // The goal is passed as a function, so it can be worked out again if camera or seat
            // moves during the carry.
            fingers.Move(
                1,
                () => camera.WorldToScreen(seat.Collider.Bounds.Center with { Y = seat.Collider.Bounds.Max.Y } + fromTop),
                0.4f);
            fingers.Up(1);
            game.Session.StepUntil(() => !person.Falling, Falls);
            game.Session.Wait(Settles / 2f);
            var seen = Drawn.ShareInView(person.FaceAnimator.Node);
            // The holder is checked first: a visible face proves nothing if the character ended up
            // somewhere else.
            if (person.Holder != seat.WorldSurface) fault = Whereabouts.Describe(person.Node);
            else if (seen < LeastOfFace) fault = $"{seen:P0} of the face is seen";
        }
        OvraDestroyer.Destroy(person);
        game.Step(2);
        return fault;
    }

    static string? Try(TestGame game, SurfaceCollider seat, string load, string sitter)
    {
        if (!seat.Node.Exists() || !seat.Node.ActiveInTree) return null;

        var top = seat.Collider.Bounds.Center with { Y = seat.Collider.Bounds.Max.Y };
        var thing = Make<Item>(load, top + new Vector2(0f, 0.2f));
        thing.BoxCastDown();
        Settle(thing);
        // Measured before the sitter exists, as FaultOf compares against what the seat itself
        // already hides.
        var before = Drawn.ShareInView(thing.Node);
        var person = Make<Character>(sitter, top);
        person.Touched = true; // Or it would look for a seat of its own.
        game.Step(2);

        string? fault = null;
        // A load that rolled off or landed elsewhere says nothing about this seat, so the attempt
        // then ends without a fault. The seat is checked again because it may have been hidden
        // while the load settled.
        if (LiesThere(thing, seat) && seat.Node.ActiveInTree && seat.WorldSurface!.IsAllowedToAttach(person))
        {
            person.MoveToCollider(top, seat);
            Settle(person);
            Settle(thing);
            // The condition also stores its result: fault becomes null at the first moment both
            // are in view, or keeps the last complaint when the time runs out.
            game.Session.StepUntil(() => (fault = FaultOf(thing, person, before)) is null, Passes);
        }
        OvraDestroyer.Destroy(person);
        if (thing.Exists()) OvraDestroyer.Destroy(thing);
        game.Step(2);
        return fault;

        void Settle(PlaysetObject each)
        {
            game.Session.StepUntil(() => !each.Falling, Falls);
            game.Session.Wait(Settles);
        }
    }

    // Not on the counter before a stool, nor in the bath.
    static bool LiesThere(Item thing, SurfaceCollider seat) =>
        thing.Holder is WorldSurface place && place.GetBaseObject() == seat.Owner.GetBaseObject()
        && (place.SurfaceCollider.IsSeat || seat.Type == SurfaceType.Bed);

    static T Make<T>(string template, Vector2 at) where T : Component
    {
        var made = Game.Content.Template(template).Instantiate();
        made.Position2D = at;
        return made.Need<T>();
    }

    /// <summary>
    /// The load may lose at most 0.1 of its earlier share, unless 0.3 is still seen. With 0.35
    /// before, 0.25 is enough; with 0.9 before, 0.3 is. A load that showed 0.1 or less to begin
    /// with cannot fail here, but the face is still judged.
    /// </summary>
    static string? FaultOf(Item thing, Character person, float before)
    {
        var (after, face) = (Drawn.ShareInView(thing.Node), Drawn.ShareInView(person.FaceAnimator.Node));
        if (after < MathF.Min(LeastInView, before - 0.1f)) return $"{after:P0} of it is seen, {Whereabouts.Describe(thing.Node)}";

        return face < LeastOfFace ? $"{face:P0} of the face is seen, {Whereabouts.Describe(thing.Node)}" : null;
    }
}
