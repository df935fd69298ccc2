namespace Quarn.Attachment;

// How the thing is worn as a hat, a mask or a saddle. Each pivot is a child of the thing; without one its foot goes on the spot.
public sealed partial class AttachableComponent
{
    /// <summary>What of its wearer a mask leaves to be seen.</summary>
    [Flags]
    public enum ThingsToShow { Nothing = 0, Hair = 1, Ears = 2, Both = Hair | Ears }

    [Authored] public Node? HatPivotTransform;

    /// <summary>Frame 0 lies about, and frame 1 is worn.</summary>
    [Authored] public MeshAnimator? HatAnimator;

    [Authored] public bool ShouldHatShowHairAndEars = true;

    [Authored] public Node? MaskPivotTransform;
    [Authored] public float MaskRotation;
    [Authored] public ThingsToShow ShowWhenMaskIsOn = ThingsToShow.Both;

    /// <summary>Its pivot goes to the wearer's mouth, not to the middle of the face.</summary>
    [Authored] public bool ShouldCenterOnMouth;

    /// <summary>A part that is switched off while it is worn.</summary>
    [Authored] public Node? MaskHideTransform;

    /// <summary>A part that is drawn only while it is worn.</summary>
    [Authored] public Node? MaskShowTransform;

    [Authored] public Node? SaddleTransform, StrapTransform;

    /// <summary>Frame 0 hangs loose, and frame 1 is buckled.</summary>
    [Authored] public MeshAnimator? StrapAnimator;

    public Vector2 HatPivot => HatPivotTransform?.LocalXY ?? Vector2.Zero;

    public Vector2 MaskPivot => MaskPivotTransform?.LocalXY ?? Vector2.Zero;

    public Vector2 SaddlePivot => SaddleTransform?.LocalXY ?? Vector2.Zero;

    public void Hatimate(ItemAnimator.StateEnum state) => HatAnimator?.Jump((int)state);

    public void Saddlemate(ItemAnimator.StateEnum state) => StrapAnimator?.Jump((int)state);

    public void ShowAsMask(bool isWorn)
    {
        MaskHideTransform?.Active = !isWorn;
        MaskShowTransform?.Get<Renderer>()?.On = isWorn;
        if (!isWorn) (Owner as Item)?.TouchParser?.ActivateDefaultTouchArea();
    }
}
