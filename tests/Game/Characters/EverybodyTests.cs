/*
 * Takes characters through sitting, holding, sleeping and being loaded again, first one by one and
 * then twelve together. The first test runs once for each name read from the cast's template file.
 * The second lets a monkey play at random, describes everybody as text before and after a restart,
 * and compares the two. Describing also checks each person's support, pose and hands, so a bad
 * state fails even if it is saved faithfully.
 */
using static Quarn.Tests.Household;

namespace Quarn.Tests;

/// <summary>Each of the shipped characters goes through all that a child does with one.</summary>
public sealed class EverybodyTests
{
    const string House = """
        Chair: { is: "Red chair", at: [3, -4.3] }
        Sofa: { is: "Big sofa", at: [6.6, -4.3] }
        Toilet: { is: Toilet, at: [10.2, -4.3] }
        Bed: { is: "Blue bed", at: [14.4, -4.3] }
        Apple: { is: "Red apple", at: [9, -5.6] }
        Teddy: { is: Teddy, at: [11.5, -5.6] }
        """;

    /// <summary>
    /// A character added to the file is tested without a change here. Each line that ends in a
    /// colon and an opening brace counts as a name, so a nested block opened like that would be
    /// taken for a character.
    /// </summary>
    public static TheoryData<string> Cast =>
        [.. File.ReadLines(Path.Join(TestGame.Project.Root, "content", "templates", "characters", "cast.quarn"))
            .Where(line => line.EndsWith(": {")).Select(line => line.Split(':')[0])];

    [Theory]
    [MemberData(nameof(Cast))]
    public void Sits_holds_sleeps_and_is_found_again(string look)
    {
        using var home = new Household(Person("Kim", 18.5f, look: look), House);
        home.Do("tap 'Toilet/Lid'; wait 0.5");
        foreach (var seat in (string[])["Chair", "Sofa", "Toilet"])
        {
            home.Do($"drag 'Kim' '{seat}'; expect 'Kim' on '{seat}'; expect 'Kim' state Pose Sitting");
            // A seated character is a child of its seat. Whatever the body's size, the top of its
            // sitting area must be level with the top of the seat's collider.
            var top = home["Kim"].Node.Parent!.Need<Collider>().Bounds.Max.Y;
            Assert.Equal(top, home["Kim"].SitDetectionArea.WorldRect.Max.Y, 0.01f);
        }

        home.Do("drag 'Apple' 'Kim'; drag 'Teddy' 'Kim'; drag 'Kim' 'Bed'; expect 'Kim' on 'Bed'");
        // The body is measured in the world but the apple within its hand, so each is compared
        // with what holds it.
        var (body, apple) = (home["Kim"].Node.Position2D, Thing("Apple").Node.LocalXY);

        home.Do("""
            restart; goto 'House'; expect 'Kim' on 'Bed'; expect 'Kim' state IsAsleep true
            expect 'Apple' held by 'Kim/RightHand'; expect 'Teddy' held by 'Kim/LeftHand'
            """);
        Assert.Equal(0f, Vector2.Distance(body, home["Kim"].Node.Position2D), 0.01f);
        Assert.Equal(0f, Vector2.Distance(apple, Thing("Apple").Node.LocalXY), 0.01f);

        home.Do("drag 'Kim' world 18.5 -5; expect 'Kim' at 18.5 -5");
        home.Do("expect 'Kim' state Pose Standing; expect 'Kim' state IsAsleep false");
        Assert.True(Maths.NearlySameAngle(home["Kim"].Node.Angle, 0f));
    }

    [Fact]
    public void Twelve_in_one_room_are_all_there_and_in_their_right_poses_after_wild_play()
    {
        string[] names = ["Pip", "Lulu", "Mina", "Otto", "Yuki", "Tilda", "Ada", "Bruno", "Albert", "Rosa", "Mossel", "Wisp"];
        using var home = new Household(string.Concat(names.Select((name, i) => Person(name, 1.5f + 1.6f * i, -5.5f))), House);
        // The rounds share one household, so damage from one is carried into the next.
        for (var round = 0; round < 6; round++)
        {
            home.Do("monkey 10; wait 1; shelf close; wait 2");
            var before = Look();
            home.Do("restart; goto 'House'; wait 1");
            Assert.All(before.Zip(Look()), pair => Assert.Equal(pair.First, pair.Second));
        }

        // SingleOrDefault throws if a name occurs twice in the room, so a doubled person fails
        // here too.
        string[] Look() => [.. names.Select(name => Things.Named(name).SingleOrDefault() is { } person
            ? Describe(person.Need<Character>())
            : DescribeAbsent(name))];
    }

    // Whoever is not in the room must wait on the shelf.
    static string DescribeAbsent(string name)
    {
        var record = OvraSerialization.Instance.Records.Sidewalk.Records.OfType<SerializableCharacter>()
            .Single(each => each.Id.FindTraveller()!.Name == name);
        Assert.Equal(PlaysetPlugin.SideWalkTitle, record.Header.CurrentScene);
        return $"{name} on the shelf, held by {record.HoldingCharacter}";
    }

    static string Describe(Character character)
    {
        // Somebody held in another's arms has no surface as holder and falls to the last case,
        // standing at angle 0.
        var (pose, angle) = (character.Holder as WorldSurface)?.Type switch
        {
            SurfaceType.Chair or SurfaceType.Sofa => (LegAnimator.LegStateEnum.Sitting, 0f),
            SurfaceType.Bed => (LegAnimator.LegStateEnum.Sleeping, 90f),
            _ => (LegAnimator.LegStateEnum.Standing, 0f),
        };
        var node = character.Node;
        Assert.True(Whereabouts.IsSupported(node), $"{node}: {Whereabouts.Describe(node)}");
        // The node is the same on both sides and cannot differ; it is there to name the person
        // when the check fails.
        Assert.Equal((node, pose, angle != 0f), (node, character.Pose, character.Sleep.IsAsleep));
        if (character.HeldBy is null)
            Assert.True(Maths.NearlySameAngle(angle, node.LocalAngle), $"{node} leans by {node.LocalAngle}");

        var hands = character.Arms.Both.ToArray().Select(arm => arm.Hand).ToList();
        // A hand may have one child at most, and that must be its CurrentObject; for an empty hand
        // both are null.
        Assert.All(hands, hand => Assert.Equal(hand.Node.Children.SingleOrDefault(), hand.CurrentObject?.Node));
        var held = string.Join(", ", hands.Select(hand => hand.CurrentObject?.Node.Name));
        return $"{node} at {node.LocalX:0.00} {node.LocalY:0.00} with {held}";
    }
}
