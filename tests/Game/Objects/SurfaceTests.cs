/*
 * Drops people and things onto ledges and checks what a surface does to them, and to the other
 * things it is wired to. Each test builds its own Room from text, in which a path such as "/Brick"
 * names the thing that a surface acts on. Drop returns only when the thing lies still, so an
 * assertion right after it sees the finished landing. A thing that a ledge refuses still comes to
 * rest, but unattached.
 */
namespace Quarn.Tests;

public sealed class SurfaceTests
{
    /// <summary>
    /// Ends with a line break, so that a test can append its own entries. Both start far to the
    /// left of the ledges.
    /// </summary>
    const string People = "Ann: { is: Somebody, at: [-20, -5] }\nBen: { is: Somebody, at: [-22, -5] }\n";

    [Theory]
    [InlineData("type: Chair", "sits", false)]
    [InlineData("type: Sofa", "sits", true)]
    [InlineData("type: Bed", "sleeps", false)]
    [InlineData("WorldSurface: { LegToHide: Both }", "stands", false)]
    public void Some_places_are_for_one_only(string fields, string pose, bool takesAnother)
    {
        using var room = new Room(People + $"Seat: {{ is: Ledge, {fields} }}");

        Assert.Equal(pose, ((TestPerson)room.Drop("Ann", 0f, 2f)).Pose);
        Assert.Equal(takesAnother, room.Drop("Ben", 0f, 2f).DepthSorting.IsAttached);

        // Ann goes to x 9, beside the ledge, so Ben's second try meets an empty seat. This shows
        // that he was refused because it was taken, and not because of who he is.
        room.Drop("Ann", 9f, 2f);
        Assert.True(room.Drop("Ben", 0f, 2f).DepthSorting.IsAttached);
    }

    [Fact]
    public void A_floor_for_babies_refuses_a_kid()
    {
        using var room = new Room(People + """
            Cot: { is: Ledge, WorldSurface: { SurfaceCollider: { CharacterFloorFlags: [Babies] } } }
            """);
        ((TestPerson)room["Ben"]).Age = AgeSetting.Baby;

        // Ann keeps the default age, Kid. The same ledge then takes Ben, who was made a baby, so
        // it is her age that keeps her off.
        Assert.False(room.Drop("Ann", 0f, 2f).DepthSorting.IsAttached);
        Assert.True(room.Drop("Ben", 0f, 2f).DepthSorting.IsAttached);
    }

    [Fact]
    public void A_cart_poses_its_rider_and_stays_off_tables_until_the_rider_leaves()
    {
        using var room = new Room(People + """
            Table: { is: Ledge, at: [9, 0] }
            Cart: { is: "Play table", at: [0, -5]
              children: { Body: { children: { Top: { WorldSurface: { LegToHide: Left, ArmToRaise: Right } } } } } }
            """);
        var ann = (TestPerson)room.Drop("Ann", 0f, 0f);
        Assert.Equal((DirectionX.Left, DirectionX.Right), ann.Limbs);

        // The cart is let go above the table twice from the same point, first with Ann on it and
        // then without her, so only the rider can make the difference.
        Assert.False(room.Drop("Cart", 9f, 2f).DepthSorting.IsAttached);

        room.Drop("Ann", -9f, 0f);
        // The default is the pair of values that Limbs had before she was posed, so both the leg
        // and the arm must be given back.
        Assert.Equal(default, ann.Limbs);
        Assert.True(room.Drop("Cart", 9f, 2f).DepthSorting.IsAttached);
    }

    [Fact]
    public void Nobody_stands_on_a_stool_that_stands_on_a_table()
    {
        using var room = new Room("Table: { is: Ledge }\nStool: { is: \"Blue stool\", at: [9, -5] }");
        var seat = room.Play.Get<WorldSurface>("Stool/Body/Seat");

        room.Drop("Stool", 0f, 2f);
        // Only the stool's place differs between the two checks: at x 0 it lands on the table, at
        // x 9 on the floor.
        Assert.False(seat.CanHaveCharacterOnIt);

        room.Drop("Stool", 9f, 2f);
        Assert.True(seat.CanHaveCharacterOnIt);
    }

    [Fact]
    public void Locks_hold_until_the_last_thing_has_left()
    {
        using var room = new Room(People + """
            Brick: { is: Brick, at: [9, -5] }
            Table: { is: Ledge, WorldSurface: { TouchParserToLockWhenHasItems: "/Brick", AttachableToDisable: "/Brick" } }
            """);
        var brick = (Item)room["Brick"];
        room.Drop("Ann", 0f, 2f);
        room.Drop("Ben", 0f, 2f);

        // Ben is still on the table, so the first of two departures must not unlock the brick: its
        // parser stays busy and its attaching stays off.
        room.Drop("Ann", -9f, 2f);
        Assert.Equal((true, false), (brick.TouchParser!.TouchBusy, brick.Attachable.AttachToContainer));

        room.Drop("Ben", -9f, 2f);
        Assert.Equal((false, true), (brick.TouchParser.TouchBusy, brick.Attachable.AttachToContainer));
    }

    [Fact]
    public void Steam_and_sizzle_end_with_the_last_food_or_with_the_heat()
    {
        using var room = new Room("""
            Egg: { is: Brick, at: [-20, -5], Item: { CookableComponent: { Enabled: true } } }
            Fish: { is: Brick, at: [-22, -5], Item: { CookableComponent: { Enabled: true } } }
            Stove: { is: Ledge, type: CookingSurface, WorldSurface: { OnAttachedSound: frying, OnAttachedParticles: Notes } }
            """);
        var stove = room.Play.Get<WorldSurface>("Stove");
        var (egg, fish) = ((Item)room.Drop("Egg", -1f, 2f), (Item)room.Drop("Fish", 1f, 2f));

        // The fish stays on the stove, so sound and particles must go on for it while the egg no
        // longer cooks.
        room.Drop("Egg", 9f, 2f);
        Assert.Equal((false, true, true, 1), State());

        stove.TurnOnCooking(false);
        // One step passes before the state is read with the heat off, whereas turning the heat on
        // is checked without a step.
        room.Play.Step();
        Assert.Equal((false, false, false, 0), State());

        stove.TurnOnCooking(true);
        // The egg lies beside the stove by now, so the returning heat reaches the fish alone.
        Assert.Equal((false, true, true, 1), State());

        (bool, bool, bool, int) State() => (
            egg.CookableComponent.IsCooking, fish.CookableComponent.IsCooking,
            stove.OnAttachedSound.IsPlaying, Things.Named("Notes").Count());
    }

    [Fact]
    public void An_animating_surface_counts_but_a_triggering_one_does_not()
    {
        using var room = new Room(People + """
            Lamp: { SceneObject: { DepthSorting: { SortingType: None } } }
            Radio: { MeshAnimator: { Animation: "Playset/radio" } }
            Left: { is: Ledge, at: [-5, 0], ObjectTriggeringSurface: { TriggerSceneObject: "/Lamp" } }
            Right: { is: Ledge, at: [5, 0], AnimationTriggeringSurface: {
              Animator: "/Radio", HasAttachedItemAnimation: "Playset/radio", NoAttachedItemAnimation: "Playset/duck" } }
            """);
        var (lamp, radio) = (room.Play.Find("Lamp"), room.Play.Get<MeshAnimator>("Radio"));
        room.Drop("Ann", -5f, 2f);
        room.Drop("Ben", -5f, 2f);
        Assert.True(lamp.Active);

        // Ben stays on the left ledge, yet the lamp goes out: on a triggering surface one
        // departure is enough.
        room.Drop("Ann", 5f, 2f);
        Assert.False(lamp.Active);

        room.Drop("Ben", 5f, 2f);
        // Here Ben stays as well, but the radio keeps its animation until he too has left. The
        // point x 0 lies between the ledges, which reach from -7 to -3 and from 3 to 7.
        room.Drop("Ann", 0f, 2f);
        Assert.Contains("radio", $"{radio.CurrentSvg}");

        room.Drop("Ben", 0f, 2f);
        Assert.Contains("duck", $"{radio.CurrentSvg}");
    }

    [Fact]
    public void Triggers_notice_only_their_own_kind()
    {
        using var room = new Room("""
            A: { CollisionArea: {}, ObjectTrigger: { TriggerArea: ".", ID: Ice } }
            B: { CollisionArea: {}, ObjectTrigger: { TriggerArea: ".", ID: Ouija } }
            C: { CollisionArea: {}, ObjectTrigger: { TriggerArea: ".", ID: Ice } }
            """);
        var trigger = room.Play.Get<ObjectTrigger>("A");
        // None of the three is given a place, so they overlap. B has another ID and A does not
        // list itself, which leaves C.
        Assert.Equal("C", Assert.Single(trigger.CurrentTriggersTouched).Node.Name);

        room.Play.Find("C").X = 5f;
        room.Play.Step();
        Assert.Empty(trigger.CurrentTriggersTouched);
    }

    [Fact]
    public void A_surface_switches_an_item_with_every_coming_and_going()
    {
        using var room = new Room(People + """
            Torch: { is: Torch, at: [9, -5] }
            Table: { is: Ledge, WorldSurfaceExtender: { ItemToAffect: "/Torch", SetTappable: True } }
            """);
        var torch = ((Item)room["Torch"]).Tappable;

        room.Drop("Ann", 0f, 2f);
        room.Drop("Ben", 0f, 2f);
        Assert.True(torch.IsOn);

        // Ben is still on the table, but the torch goes out with the first departure, unlike
        // locks, which wait for the last.
        room.Drop("Ann", -9f, 2f);
        Assert.False(torch.IsOn);
    }

    [Fact]
    public void A_machine_takes_taps_only_while_somebody_is_on_its_seat()
    {
        using var room = new Room(People + """
            Brick: { is: Brick, at: [9, -5] }
            Seat: { is: Ledge, type: Chair, SurfaceReceiveCharacterExtender: { ObjectToActivate: "/Machine" } }
            Machine: { is: "Switching prop", frames: "Playset/book-red", on: rustle, off: rustle, at: [5, 0]
              children: { Body: { MeshAnimator: { Animation: "Playset/book-red" } } } }
            """);
        var (parser, animator) = (room.Play.Get<TouchInputParser>("Machine"), room.Play.Get<MeshAnimator>("Machine/Body"));

        // A brick on the seat is not somebody, so the parser stays busy and the animator stays on
        // frame 1.
        room.Drop("Brick", 1f, 2f);
        Assert.Equal((true, 1), (parser.TouchBusy, animator.CurrentFrame));

        // The brick makes room first, so that what follows is due to Ann alone.
        room.Drop("Brick", 9f, 2f);
        room.Drop("Ann", 0f, 2f);
        Assert.Equal((false, 0), (parser.TouchBusy, animator.CurrentFrame));

        room.Drop("Ann", -9f, 2f);
        Assert.Equal((true, 1), (parser.TouchBusy, animator.CurrentFrame));
    }
}
