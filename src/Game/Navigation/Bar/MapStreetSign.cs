namespace Quarn.Navigation;

/// <summary>The sign that shows the district in view. It swings out of the picture, and comes back with the next one.</summary>
public sealed class MapStreetSign : Component
{
    /// <summary>Turns about the foot of the post.</summary>
    [Authored] public Node Swing = null!;

    /// <summary>Degrees, over the districts between the view and the one on the sign.</summary>
    [Authored] public Curve SwingCurve = new();

    [Authored] public MeshAnimator Animator = null!;
    [Authored] public MeshAnimationAsset? OpenAnimation;
    [Authored] public MeshAnimationAsset? CloseAnimation;

    /// <summary>The district's picture.</summary>
    [Authored] public SvgMeshInterface Front = null!;

    /// <summary>The picture's width while it turns away, from 0 for a closed bar to 1 for an open one.</summary>
    [Authored] public Curve FrontRotationCurve = new();

    [Authored] public float FrontRotationDuration = 0.24f;

    /// <summary>Its clips also hold "ButtonPress".</summary>
    [Authored] public RepeatedAnimation Wiggle = new();

    const float SwingRate = 5f;
    const float OffsetToChangeAt = 0.55f;
    const float HiddenAngle = 130f;
    const float SecondsToBlend = 0.1f;

    int loopedIndexOnSign;
    bool isOpen;
    float switchedAt = float.NegativeInfinity;

    public District? Shown { get; private set; }

    internal void Press() => Wiggle.Animation?.Play("ButtonPress", SecondsToBlend);

    internal void SetOpen(bool open)
    {
        isOpen = open;
        switchedAt = Game.Time.Now;
        Animator.Play(open ? OpenAnimation : CloseAnimation);
    }

    internal void ShowDistrictInView(GlobeMapDistrictManager map)
    {
        loopedIndexOnSign = (int)MathF.Round(map.LoopedIndex);
        Shown = map.At(loopedIndexOnSign).Data;
        Front.Drawing = Shown.NavigationBarMeshReference;
    }

    internal void Follow(GlobeMapDistrictManager map, float dt)
    {
        var turned = Maths.Clamp01((Game.Time.Now - switchedAt) / FrontRotationDuration);
        Front.Node.LocalScaleX = FrontRotationCurve.Evaluate(isOpen ? turned : 1f - turned);

        var offset = isOpen ? 0f : map.LoopedIndex - loopedIndexOnSign;
        var angle = Maths.Lerp(Maths.DeltaAngle(0f, Swing.LocalAngle), SwingCurve.Evaluate(offset), dt * SwingRate);
        if (MathF.Abs(offset) > OffsetToChangeAt && MathF.Abs(angle) > HiddenAngle)
        {
            angle = -MathF.CopySign(HiddenAngle, angle);
            ShowDistrictInView(map);
        }

        Swing.LocalAngle = angle;
    }
}
