/*
 * Grows a node from nothing to the scale it had when PrepareAnimation ran, so that call must come
 * before the first Show.
 */
namespace Quarn.Navigation;

/// <summary>Pops up from nothing, with a sound.</summary>
public class PoofAppearAnimation : BasicAppearAnimation
{
    [Authored] public bool IsBig;

    const float HeightOfSound = 0.3f;

    Vector2 fullScale;

    protected virtual Node Growing => Node;

    public override void PrepareAnimation()
    {
        base.PrepareAnimation();
        fullScale = Growing.LocalScaleXY;
        Growing.Active = false;
    }

    protected override void Show(Vector2 share)
    {
        Growing.LocalScaleXY = fullScale * share;
        Growing.Active = true;
        // At a height share of 0.3 it is still silent; 0.31 plays the sound.
        if (HasPlayedSound || share.Y <= HeightOfSound) return;

        HasPlayedSound = true;
        Manager.PlayEnvironmentAppearSound(Node, IsBig);
    }
}
