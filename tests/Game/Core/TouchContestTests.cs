/*
 * Checks which thing a finger gets where touch areas overlap, judged by what is drawn at that
 * point. Each test lays out a small room or household from text, picks a world position from the
 * things' own areas or drawings, and asks TouchedAt for the name of the winner. No finger is put
 * down: TouchedAt queries TouchParserManager directly, so these tests cover the contest and not
 * the lifting that follows.
 */
namespace Quarn.Tests;

/// <summary>Where things cover each other, a finger takes what is seen under it.</summary>
public sealed class TouchContestTests
{
    [Theory]
    [InlineData("", true)]
    [InlineData("tag: Glass", false)]
    public void What_is_seen_through_a_gap_can_be_lifted_unless_that_is_glass(string front, bool isLifted)
    {
        // Front's touch box is set by hand and reaches over the Brick's centre, where Front itself
        // is not drawn. With two dollar signs, single braces belong to the room's text and double
        // ones insert a value.
        using var room = new Room($$"""
            Front: {
              is: Brick, movable: false, at: [-1, -5.2], FitToDrawing: null
              "CollisionArea#2": { BoxTestRect: [[-1, 0], [2, 2]] }, {{front}}
            }
            Brick: { is: Brick, at: [0.3, -5] }
            """);

        Assert.Equal(isLifted ? "Brick" : "Front", TouchedAt(room["Brick"].TouchParser!.CBArea!.GetWorldCenter()));
    }

    [Theory]
    [InlineData("Brick", 0.3f)]
    [InlineData("Wall lamp", 0.3f)]
    [InlineData("Brick", -0.8f)]
    public void A_lamp_that_is_seen_beside_something_can_be_tapped(string front, float x)
    {
        using var room = new Room($$"""
            Front: { is: "{{front}}", at: [-1, -5.2], FitToDrawing: null, "CollisionArea#2": { BoxTestRect: [[-1, 0], [2, 2]] } }
            Lamp: { is: "Wall lamp", at: [{{x}}, -5] }
            """);

        Assert.Equal("Lamp", TouchedAt(Things.Find("Lamp").Need<TouchInputParser>().CBArea!.GetWorldCenter()));
    }

    [Fact]
    public void What_sticks_out_of_its_touch_area_is_lifted_there_too()
    {
        // Front's box is only a small patch at its foot, so the point near the right edge of its
        // drawing can be won only by way of what is drawn.
        using var room = new Room("""
            Front: { is: Brick, at: [0, -5.2], FitToDrawing: null, "CollisionArea#2": { BoxTestRect: [[-0.1, 0], [0.1, 0.1]] } }
            Teddy: { is: Teddy, at: [0.3, -5] }
            """);

        var brick = room["Front"].ScaleComponent.ScaleTransform!.DrawnBounds()!.Value.Rect;
        Assert.Equal("Front", TouchedAt(new(brick.Max.X - 0.1f, brick.Center.Y)));
    }

    [Theory]
    [InlineData(0.05f, "Pencil")]
    [InlineData(0.2f, "Teddy")]
    public void A_finger_just_beside_a_thin_thing_lifts_it_too(float beside, string lifted)
    {
        using var room = new Room("""
            Pencil: { is: "Fat red pencil", at: [0, -5.2] }
            Teddy: { is: Teddy, at: [0, -5] }
            """);

        // The distance is measured from the pencil's right edge: 0.05 beyond it still counts as
        // the pencil, 0.2 goes to the Teddy behind.
        var pencil = room["Pencil"].WorldCollisionDetector.GroundCollisionBox!.WorldRect;
        Assert.Equal(lifted, TouchedAt(new(pencil.Max.X + beside, pencil.Center.Y)));
    }

    [Fact]
    public void A_toothbrush_beside_a_washbasins_knob_leaves_it_its_taps()
    {
        using var room = new Room("""
            Basin: { is: Basin, at: [0, -5] }
            Toothbrush: { is: "Red toothbrush", under: "/Basin/Body/Top", at: [-0.8, 0] }
            """);
        var knob = new Vector2(-0.48f, -2.97f);

        // Makes sure that the fixed point still lies on the drawn tap; otherwise a changed drawing
        // would make the next check meaningless.
        Assert.True(room.Play.Find("Basin/Body/Tap").IsDrawnAt(knob));
        Assert.Equal("Tap", TouchedAt(knob));
    }

    [Fact]
    public void Between_their_lenses_glasses_come_off_before_a_hidden_lamp_too()
    {
        using var home = new Household(Household.Person("Emeric", 10f), """Lamp: { is: "Wall lamp", at: [10.1, -1.9] }""");
        var glasses = Things.Find("Emeric/MaskSpot").GetInChildren<Item>()!;
        var bridge = glasses.TouchParser!.CBArea!.GetWorldCenter();

        // The lamp must really be drawn at this point, or the glasses would win without a rival.
        Assert.True(Things.Find("Lamp").IsDrawnAt(bridge));
        Assert.Equal(glasses.Node.Name, TouchedAt(bridge));
    }

    [Fact]
    public void A_face_between_ear_muffs_lifts_the_wearer_and_each_muff_itself()
    {
        using var home = new Household(Household.Person("Mina", 10f), """Muffs: { is: "Ear muffs", at: [15, -5] }""");
        home.Do("drag 'Muffs' 'Mina/HatSpot'; expect 'Muffs' on 'Mina'; wait 1");

        var (person, muffs) = (home["Mina"].Node, Household.Thing("Muffs"));
        var area = muffs.TouchParser!.CBArea!.WorldRect;
        HashSet<string> lifted = [];
        for (var x = area.Min.X; x < area.Max.X; x += 0.1f)
            for (var y = area.Min.Y; y < area.Max.Y; y += 0.1f)
            {
                var point = new Vector2(x, y);
                var isOnMuffs = muffs.Node.IsDrawnAt(point);
                // Points on the muffs always count. Others are skipped if they lie within 0.3 of
                // the muffs, where a near miss may lift either, or if the wearer is not drawn
                // there.
                if (!isOnMuffs
                    && (muffs.Node.IsDrawnAt(point, within: 0.3f) || !person.IsDrawnAt(point, except: muffs.Node))) continue;

                var winner = TouchedAt(point);
                Assert.Equal(isOnMuffs ? "Muffs" : "Mina", winner);
                lifted.Add(winner);
            }
        // Both names must have come up, or the loop might have passed without testing the face or
        // the muffs.
        Assert.Equal(2, lifted.Count);
    }

    /// <summary>
    /// Winners are looked up by screen position, hence the conversion. The first one is taken, so a
    /// spot that nobody wins fails with an exception.
    /// </summary>
    static string TouchedAt(Vector2 spot) =>
        TouchParserManager.Instance.WinnersAt(Game.MainCamera!.WorldToScreen(spot))[0].Node.Name;
}
