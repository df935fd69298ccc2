/*
 * Lowers a creel at one tap and hauls it at a later one. Lower draws the bite's delay, Update
 * counts it down, and CatchFish spawns the catch and moves the state to Bite, in which the next
 * tap hauls. Start puts a creel that was loaded under water back at the rope's end.
 */
namespace Quarn.Locations;

/// <summary>A winch that lowers a creel, in which its spawner's next thing is caught.</summary>
public sealed class CreelHaulerBehaviour : FishingBehaviour, IUpdate
{
    /// <summary>
    /// The values are frame numbers of ButtonAnimator: ToggleButton jumps to them and Button reads
    /// them back.
    /// </summary>
    public enum ButtonFrame { Ready = 0, Busy = 1, Empty = 2 }

    /// <summary>The creel, whose spawner makes the catch.</summary>
    [Authored] public Item Spawner = null!;

    /// <summary>Lowers the creel when played forward, and hauls it when played backward.</summary>
    [Authored] public MeshAnimator RopeAnimator = null!;

    [Authored] public MeshAnimator ButtonAnimator = null!;
    [Authored] public MeshAnimator SplashAnimator = null!;
    [Authored] public PlayRandomClip ButtonSound = new();

    [Reported] public ButtonFrame Button => (ButtonFrame)ButtonAnimator.CurrentFrame;

    bool IsEmpty => Spawner.SpawnerComponent.IsEmpty;

    public void Update(float dt)
    {
        if (State == FishingState.Down)
        {
            // Holds the splash back until the rope has run out.
            if (!RippleAnimator.IsPlaying && !RopeAnimator.IsPlaying)
            {
                RippleAnimator.Play(0, 1f);
                SplashAnimator.Play(0, 1f);
            }
            if (WaitForBite(dt)) CatchFish();
        }
        else if (!RopeAnimator.IsPlaying && Button != ButtonFrame.Ready) ToggleButton(ButtonFrame.Ready);
    }

    protected override void Start()
    {
        base.Start();
        ToggleButton(ButtonFrame.Ready);
        if (State is not (FishingState.Down or FishingState.Bite)) return;

        RopeAnimator.Jump(RopeAnimator.LastFrame);
        if (State == FishingState.Down)
        {
            // The delay starts afresh, with the rope's running time included: a draw of 1.5 and a
            // rope of 2 seconds give a bite after 3.5.
            DrawBiteDelay(RopeAnimator.Animation!);
            return;
        }

        RippleAnimator.Play(0, 1f);
        // Skips CatchFish, which would spawn a second catch.
        BeginBite();
    }

    protected override void Tapped()
    {
        if (State == FishingState.Bite) Haul();
        else if (State == FishingState.Down) ButtonSound.Play();
        else if (!IsEmpty) Lower();
    }

    void Lower()
    {
        State = FishingState.Down;
        RopeAnimator.Play(0, 1f);
        DownSound.Play();
        ToggleButton(ButtonFrame.Busy);
        DrawBiteDelay(RopeAnimator.Animation!);
        SetBusy(true);
    }

    void CatchFish()
    {
        // Spawned before the button is set, so that ToggleButton shows Empty if this was the last
        // one.
        Spawner.SpawnerComponent.SpawnObject();
        BeginBite();
        ToggleButton(ButtonFrame.Ready);
    }

    void Haul()
    {
        RopeAnimator.PlayReversed();
        SplashAnimator.Play(0, 1f);
        ToggleButton(ButtonFrame.Busy);
        Raise();
    }

    void ToggleButton(ButtonFrame frame)
    {
        var shown = IsEmpty ? ButtonFrame.Empty : frame;
        // With nothing left, Update asks for Ready at each step while the rope is still, and this
        // check spares the animator a jump each time.
        if (shown != Button) ButtonAnimator.Jump((int)shown);
    }
}
