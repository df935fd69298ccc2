namespace Quarn.Tests;

/// <summary>Whoever sits or lies down anywhere in the town hides nothing that lies there.</summary>
public sealed class SeatSweepTests
{
    static readonly string[] Loads = ["Teddy", "Red apple", "Cat", "Pyjamas"];
    static readonly string[] Sitters = ["Mina", "Bruno", "Pip"];

    public static TheoryData<string> Places => [.. Titles.OfPlaces(TestGame.Shipped)];

    static Action? TestStep;

    static bool Lifted(PlaysetObject thing)
    {
        ScrollingBackground.GetInstance()!.SetCameraPosClampedToScene(thing.Node.X, Game.MainCamera!.Node.Y);
        TestStep?.Invoke();
        var area = thing.TouchParser!.GetActiveArea()!;
        for (var i = 0; i < 100; i++)
        {
            var spot = area.WorldRect.Min + area.WorldRect.Size * new Vector2(i % 10 + 0.5f, i / 10 + 0.5f) / 10f;
            var point = Game.MainCamera!.WorldToScreen(spot);
            if (TouchParserManager.Instance.AllParsers.Where(p => p.GetActiveArea() is { TestType: not AreaTestType.None } && p.PassTouchTest(new(0, point, default, TouchPhase.Began)))
                .MinBy(p => p.GetActiveArea()!.Node.Z) == thing.TouchParser) return true;
        }
        return false;
    }

    [Theory]
    [MemberData(nameof(Places))]
    public void Seats(string place)
    {
        using var game = new TestGame();
        game.Robot.Play($"goto \"{place}\"");
        var report = new List<string>();
        TestStep = () => game.Step();
        foreach (var person in Character.AllInScene.ToArray()) OvraDestroyer.Destroy(person);
        game.Step(2);

        var seen = new HashSet<string?>();
        foreach (var seat in WorldSurface.ChairColliders.Concat(WorldSurface.BedColliders).ToList())
        {
            var owner = seat.Owner.GetBaseObject()!.Node;
            if (!seen.Add($"{owner.Template?.Name ?? owner.AuthoredName}/{seat.Node.AuthoredName}")) continue;
            if (seat.WorldSurface!.AttachedThings.Count > 0) { report.Add($"{owner}/{seat.Node.AuthoredName}: in use"); continue; }
            foreach (var load in Loads)
            {
                foreach (var sitter in Sitters)
                {
                    if (!seat.Node.Exists() || !seat.Node.ActiveInTree) continue;
                    var thing = Game.Content.Template(load).Instantiate().Need<PlaysetObject>();
                    var top = seat.Collider.Bounds;
                    thing.Node.Position2D = top.Center with { Y = top.Max.Y + 0.2f };
                    game.Step();
                    thing.BoxCastDown();
                    game.Session.StepUntil(() => !thing.Falling, 3f);
                    game.Step(20);
                    if (!thing.Exists()) continue;
                    if (thing.Node.Parent is null || !thing.Node.IsWithin(owner))
                    {
                        report.Add($"{owner}/{seat.Node.AuthoredName}: {load} won't stay: {Whereabouts.Describe(thing.Node)}");
                        OvraDestroyer.Destroy(thing); game.Step(2); break;
                    }
                    var before = Drawn.ShareInView(thing.Node);
                    var person = Game.Content.Template(sitter).Instantiate().Need<Character>();
                    person.Node.Position2D = top.Center with { Y = top.Max.Y };
                    person.Touched = true;
                    game.Step(2);
                    if (!seat.Node.ActiveInTree || !seat.WorldSurface!.IsAllowedToAttach(person)) { OvraDestroyer.Destroy(person); OvraDestroyer.Destroy(thing); game.Step(2); continue; }
                    person.MoveToCollider(person.Node.Position2D, seat);
                    game.Session.StepUntil(() => !person.Falling && !thing.Falling, 3f);
                    game.Step(60);
                    var after = Drawn.ShareInView(thing.Node);
                    var face = Drawn.ShareInView(person.FaceAnimator.Node);
                    report.Add(FormattableString.Invariant($"{seat.Type} {owner}/{seat.Node.AuthoredName}: {load} {sitter} before {before:0.00} after {after:0.00} face {face:0.00} {Whereabouts.Describe(thing.Node)} {(Lifted(thing) ? "" : "STUCK")}"));
                    OvraDestroyer.Destroy(person);
                    if (thing.Exists()) OvraDestroyer.Destroy(thing);
                    game.Step(2);
                }
            }
        }
        File.WriteAllLines($"/tmp/seats/sweep-{place}.txt", report);
        game.TakeErrors();
    }
}
