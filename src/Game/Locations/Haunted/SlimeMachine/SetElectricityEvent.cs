namespace Quarn.Locations;

/// <summary>A dial with sparks, which crackle each time the first of their animations begins anew.</summary>
public sealed class SetElectricityEvent : DialEvent
{
    /// <summary>They come to rest on their last frame.</summary>
    [Authored] public MeshAnimator[] ExtraAnimators = [];

    [Authored] public PlayRandomClip Sound = new();

    Routine? crackling;

    public override void Run(bool on, bool instantly)
    {
        base.Run(on, instantly);
        crackling?.Stop();
        foreach (var animator in ExtraAnimators)
        {
            if (!on) animator.Loop = 0;
            else if (!instantly) animator.PlayForever(0);
        }
        if (on && !instantly) crackling = Owner.Run(PlaySoundWhenAppropriate());
    }

    IEnumerator<Wait> PlaySoundWhenAppropriate()
    {
        while (ExtraAnimators is [var first, ..])
        {
            if (first.CurrentIndex == 0) Sound.PlayAt(Owner.Node);
            yield return Wait.NextStep;
        }
    }
}
