namespace Quarn.Characters;

/// <summary>Plays a sound when its item is put on a face, such as a clown's nose.</summary>
public sealed class AttachToFaceExtender : Component
{
    [Authored] public SoundClip[] AudioClip = [];

    Item Item => field ??= Node.Need<Item>();

    protected override void TurnedOn() => Item.OnAttachedTo += OnAttached;

    protected override void TurnedOff() => Item.OnAttachedTo -= OnAttached;

    void OnAttached(ComponentContainer target)
    {
        if (target is MaskSpot && !Item.HasJustAppeared && AudioClip.Length > 0)
            Makeover.Play(Game.Random.Pick(AudioClip), Node);
    }
}
