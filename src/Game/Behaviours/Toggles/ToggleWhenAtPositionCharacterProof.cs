namespace Quarn.Behaviours;

/// <summary>Parks things far away while its node is at a position. They stay active, so people on them come to no harm.</summary>
public sealed class ToggleWhenAtPositionCharacterProof : PositionWatcher
{
    const float ParkedAt = 500f, ParkedBeyond = 450f;

    /// <summary>They come back to the local position (0, 0), so author them there.</summary>
    [Authored] public ComponentContainer[] ToggleObjects = [];

    protected override void Follow(bool isAtPosition)
    {
        foreach (var thing in ToggleObjects)
        {
            if (!thing.Exists() || isAtPosition == thing.Node.LocalPosition.X > ParkedBeyond) continue;

            thing.Node.LocalXY = new(isAtPosition ? ParkedAt : 0f);
            thing.Restack();
        }
    }
}
