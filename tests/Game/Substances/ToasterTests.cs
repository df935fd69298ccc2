/*
 * Follows a toaster through its cycle: toast sinks in, the slot glows for two seconds, then the
 * toast pops up browner. PutToastIn drags the toast there and returns once toasting has begun, so
 * the tests count time from that moment. They read the slot's state, the glow, the switch and the
 * toast's height afresh each time, which keeps them valid after a restart.
 */
using static Quarn.Tests.Household;

namespace Quarn.Tests;

public sealed class ToasterTests : IDisposable
{
    /// <summary>
    /// xUnit makes a new instance for each test case, so no case sees another's toast.
    /// </summary>
    readonly Household home = new("", """
        Toaster: { is: Toaster, at: [8, -5] }
        Toast: { is: Toast, at: [5, -5] }
        """);

    public void Dispose() => home.Dispose();

    static ToasterContainer Slot => Things.Find("Toaster/Slot").Need<ToasterContainer>();

    static float Glow => Things.Find("Toaster").Need<HeatGlowBehaviour>().CurrentAlpha;

    /// <summary>
    /// Negative while the toast's lower edge is below the top of the slot's area: about -0.5 during
    /// toasting, -0.2 once popped up.
    /// </summary>
    static float ToastAboveRim => Thing("Toast").Footprint.Min.Y - Slot.VisualBlockingArea!.WorldRect.Max.Y;

    [Fact]
    public void Toast_sinks_glows_and_pops_after_two_seconds_and_a_tap_browns_it_further()
    {
        PutToastIn();
        // Two seconds are 120 steps at 60 a second: 118 stops just short of the end, and the 8
        // below lead just past it.
        home.Play.Step(118);
        Assert.True(Slot.IsToasting);
        Assert.Equal(Slot.PopUpSwitchDownPosition, Slot.PopUpSwitch.LocalXY);
        Assert.Equal(1f, Glow);
        Assert.InRange(ToastAboveRim, -0.6f, -0.4f);

        home.Play.Step(8);
        Assert.False(Slot.IsToasting);
        home.Do("wait 1.5");
        Assert.Equal(-0.2f, ToastAboveRim, 2);
        Assert.Equal((0f, Vector2.Zero), (Glow, Slot.PopUpSwitch.LocalXY));

        home.Do("restart; goto 'House'; wait 0.5");
        Assert.False(Slot.IsToasting);
        Assert.Equal(-0.2f, ToastAboveRim, 2);
        // The check comes 2.2 seconds after the first tap but 1.2 after the second, so a toasting
        // begun anew would still be running.
        home.Do("tap 'Toaster'; wait 1; tap 'Toaster'; wait 1.2");
        Assert.False(Slot.IsToasting); // The second tap did not start it anew.
        Assert.Equal(Cookable.CookStates.Rare, Thing("Toast").CookableComponent.CurCookState);
    }

    [Theory]
    [InlineData("drag 'Toast' world 5 -5")]
    [InlineData("drag 'Toaster' world 12 -5")]
    public void Lifting_the_toast_or_the_toaster_ends_the_toasting(string lift)
    {
        PutToastIn();
        home.Do($"wait 0.5; {lift}");

        Assert.False(Slot.IsToasting);
        // Longer than a whole toasting, so one that went on unseen would have browned the toast by
        // now.
        home.Do("wait 3");
        Assert.Equal((0f, Vector2.Zero), (Glow, Slot.PopUpSwitch.LocalXY));
        Assert.Equal(Cookable.CookStates.Raw, Thing("Toast").CookableComponent.CurCookState);
    }

    void PutToastIn()
    {
        home.Do("down 1 'Toast'; move 1 world 8 -4 0.5; wait 0.2; up 1");
        home.Play.WaitUntil("the toaster is on", () => Slot.IsToasting);
    }
}
