using static Quarn.Tests.Household;

namespace Quarn.Tests;

/// <summary>Several fingers rummage on the shelf, and the place is left while they are down.</summary>
public sealed class ShelfMischiefTests
{
    const string House = """
        Bed: { is: "Big bed", at: [3, -4.2] }
        Bin: { is: "Wheelie bin", at: [20, -4.5] }
        Horse: { is: Horse, at: [16, -4.5] }
        Saddle: { is: "Blue saddle", under: "/Horse/Body/Figure/Back/SaddleSpot" }
        Jar: { is: "Cookie jar", at: [7, -5.3] }
        Cat: { is: Cat, at: [9, -5.4] }
        Bird: { is: Bird, at: [10.5, -5.4] }
        Crown: { is: Crown, at: [12, -5.4] }
        Bread: { is: Bread, at: [13, -5.4] }
        Cheese: { is: Cheese, at: [14, -5.4] }
        Present: { is: "Dotty present", at: [5.5, -5.4] }
        Ball: { is: "Red ball", under: "/Present", active: false }
        Potty: { is: Potty, at: [1, -5.4] }
        Visitor: { is: Yuki, at: [8, -4.4] }
        "Visiting baby": { is: Pip, at: [11, -4.4] }
        """;

    static readonly (string Look, string Place, string Holds)[] Cast =
    [
        ("Ada", "House", "Juice"), ("Pip", "House", "Teddy"), ("Otto", "Park", "Backpack"), ("Rosa", "Park", "Hamster"),
        ("Lulu", "SideWalk", "Red apple"), ("Wisp", "SideWalk", "Blue plate"), ("Bruno", "Park", "Shopping bag"),
        ("Mina", "SideWalk", "Cookie jar"), ("Pip", "SideWalk", "Spotty apple"), ("Albert", "Park", "Umbrella"),
    ];

    static SideWalkToggleController Shelf => SideWalkToggleController.Instance!;

    static WorldRecords Records => OvraSerialization.Instance.Records;

    static IEnumerable<SerializableBaseCC> Filed => new[] { Records["House"], Records["Park"], Records.Sidewalk }
        .SelectMany(store => store.Records.OfType<SerializableBaseCC>()).Where(record => record.IsBaseObject);

    static IEnumerable<string?> Homes => Filed.OfType<SerializableCharacter>().Select(person => person.Header.CurrentScene);

    [Theory]
    [InlineData(1)]
    [InlineData(108)]
    public void Nobody_and_nothing_is_lost_or_doubled(int seed)
    {
        using var home = new Household(string.Concat(Cast.Select(Author)), House);
        var (authored, firstHomes) = (Filed.Select(record => record.Id).ToList(), Homes.ToList());
        var chance = new Chance(seed);
        for (var visit = 0; visit < 6; visit++)
        {
            var fingers = new Fingers(home.Play.Session);
            Rummage(home.Play, fingers, chance, seconds: chance.Range(8f, 16f));
            Leave(home, fingers, isRestart: chance.Value < 0.5f, to: chance.Pick(["House", "Park"]));
        }

        var found = TakeCensus(home);
        var waiting = Records.Cache.Records
            .Where(record => record.Header.OwnedByCharacter || IsPresent(record)).Select(record => record.Id);
        Assert.Distinct(found);
        Assert.Empty(authored.Union(Filed.Select(record => record.Id)).Except(found).Except(waiting));
        Assert.NotEqual(firstHomes, Homes);
    }

    // Once opened, it waits until what was in it comes back too.
    static bool IsPresent(SerializableInternalCC record) =>
        record.Header.Template?.Root.Get<Item>() is { WrappingComponent.Enabled: true };

    static string Author((string Look, string Place, string Holds) one, int i) =>
        Person($"P{i}", 1.5f + 2f * i, -4.6f, one.Place, one.Look)
        + $$"""Toy{{i}}: { is: "{{one.Holds}}", under: "/P{{i}}/Body/ArmRight/RightHand" }""" + "\n";

    static void Leave(Household home, Fingers fingers, bool isRestart, string to)
    {
        // Leaving lets go of what the fingers carry, and a mouth or a bin may be waiting under it.
        var before = InPlay().Where(thing => !Things.IsDragged(thing.Node)).Select(thing => thing.Id).ToList();
        home.Do(isRestart ? $"restart; goto '{to}'" : $"goto '{to}'");
        if (isRestart) Assert.All(before, id => Assert.NotNull(Records.FindSerializableInAnyDictionary(id, out _)));
        else Enumerable.Range(1, Fingers.Count).Where(fingers.IsDown).ToList().ForEach(fingers.Up);
        home.Do("expect everything rests");
    }

    static IEnumerable<ComponentContainer> InPlay() => Things.All.Select(node => node.Get<ComponentContainer>())
        .OfType<ComponentContainer>().Where(thing => thing is { IsBaseObject: true, MySaveState.IsSaved: true });

    // All that a child can find: in the two places, and with those who live in neither.
    static List<IDcomponent> TakeCensus(Household home)
    {
        List<IDcomponent> found = [];
        foreach (var place in new[] { "Park", "House" })
        {
            home.Do($"goto '{place}'; expect everything rests");
            found.AddRange(InPlay().Select(thing => thing.Id));
        }
        foreach (var waiting in SidewalkList.Candidates(CategoryID.Favourite).ToList())
        {
            if (waiting.Header.CurrentScene != PlaysetPlugin.SideWalkTitle) continue;

            home.Do($"shelf find '{waiting.Id.FindTraveller()!.Name}'");
            found.AddRange(InPlay().Where(thing => thing.Node.IsWithin(waiting.MyCC!.Node)).Select(thing => thing.Id));
        }
        return found;
    }

    static void Rummage(TestGame game, Fingers fingers, Chance chance, float seconds)
    {
        var strokes = new (Vector2 From, Func<Vector2> To, int Step, int Steps)[4];
        for (var step = 0; step < seconds * Clock.StepsPerSecond; step++)
        {
            for (var finger = 1; finger < strokes.Length; finger++)
            {
                ref var stroke = ref strokes[finger];
                if (fingers.IsDown(finger))
                {
                    var share = MathF.Min(1f, 1.3f * ++stroke.Step / stroke.Steps);
                    fingers.Put(finger, Vector2.Lerp(stroke.From, stroke.To(), share));
                    if (stroke.Step == stroke.Steps) fingers.Up(finger);
                }
                else if (chance.Value < 0.08f / finger)
                {
                    var (from, to, steps) = ChooseStroke(chance);
                    stroke = (from, to, 0, steps);
                    fingers.Down(finger, from);
                }
            }
            game.Step();
            Assert.Distinct(InPlay().Select(thing => thing.Id));
        }
    }

    static (Vector2 From, Func<Vector2> To, int Steps) ChooseStroke(Chance chance)
    {
        var button = OnScreen(Things.Find("Shelf button"));
        var sign = OnScreen(Shelf.Sign.Node);
        var things = InPlay().Where(thing => thing.Node.ActiveInTree && Things.CanBeDragged(thing.Node)).ToList();
        var spots = Character.AllInScene.SelectMany(person => person.Node.Walk())
            .Where(node => node.Name is "LeftHand" or "RightHand" or "HatSpot" or "MouthMiddle").ToList();
        var anywhere = new Vector2(chance.Range(0.1f, 0.9f), chance.Value) * Game.Screen.Size;
        var steps = (int)chance.Range(15f, 70f);
        if (!Shelf.IsOpen) return Tap(button);
        if (spots.Count == 0) return Tap(sign);

        var (thing, spot) = (Middle(chance.Pick(things)), chance.Pick(spots));
        var goal = Middle(chance.Pick(things));
        return chance.Value switch
        {
            < 0.03f => Tap(button),
            < 0.13f => Tap(sign),
            < 0.18f => Tap(thing),
            < 0.55f => (thing, () => spot.Exists() ? OnScreen(spot) : anywhere, steps),
            < 0.65f => (thing, () => goal, steps),
            _ => (thing, () => anywhere, steps),
        };

        static (Vector2, Func<Vector2>, int) Tap(Vector2 point) => (point, () => point, 4);

        static Vector2 Middle(ComponentContainer thing) => Game.MainCamera!.WorldToScreen(Things.BoxOf(thing.Node).Center);
    }

    static Vector2 OnScreen(Node node) => node.Get<VornButton>() is { } button
        ? button.GetViewportCamera()!.WorldToScreen(button.Rect.GetWorldCenter())
        : Game.MainCamera!.WorldToScreen(node.Position2D);
}
