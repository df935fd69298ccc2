using static Quarn.Characters.BodyPart;
using Category = Quarn.Characters.CharacterFeatureCategoryEnum;

namespace Quarn.Characters;

/// <summary>The animators of one figure's parts. A part that its template lacks is passed over.</summary>
public sealed class Rig
{
    const int UnderHatFrame = 1, TuckedInFrame = 2;

    /// <summary>What is worn on a limb bends with it, and a skirt sits down with the legs.</summary>
    static readonly (BodyPart Leader, BodyPart[] Followers)[] Poses =
    [
        (ArmLeftMesh, [ArmLeftAccessory, LeftSleeve]),
        (ArmRightMesh, [ArmRightAccessory, RightSleeve]),
        (LegLeftMesh, [LegLeftAccessory, LeftPant, ShirtFront, ShirtBack]),
        (LegRightMesh, [LegRightAccessory, RightPant]),
    ];

    readonly MeshAnimator?[] animators = new MeshAnimator?[Enum.GetValues<BodyPart>().Length];
    readonly int[] poseFrames = new int[Enum.GetValues<BodyPart>().Length];
    bool isSkirtTuckedIn;

    public Rig(Node root)
    {
        Collect(root);
        foreach (var (leader, followers) in Poses)
            this[leader]?.OnSwitchFrame += frame => Follow(leader, followers, frame);
    }

    public MeshAnimator? this[BodyPart part] => animators[(int)part];

    /// <summary>The parts that draw the front and the back layer of a feature of this category.</summary>
    public static (BodyPart Front, BodyPart? Back)? PartsOf(Category category) => category switch
    {
        Category.Blush => (Blush, null),
        Category.Eyebrows => (Eyebrows, null),
        Category.EyebrowsAccessory => (EyebrowsAccessory, null),
        Category.Eyes => (Eyes, null),
        Category.Freckles => (Freckles, null),
        Category.Mouth => (BodyPart.Mouth, null),
        Category.Nose => (Nose, null),
        Category.NoseAccessory => (NoseAccessory, null),
        Category.Wrinkles => (Wrinkles, null),
        Category.Scar => (Scar, null),
        Category.Hair => (HairFront, HairBack),
        Category.Beard => (HairFacialFront, HairFacialBack),
        Category.LegLeft => (LegLeftMesh, null),
        Category.LegLeftAccessory => (LegLeftAccessory, null),
        Category.LegRight => (LegRightMesh, null),
        Category.LegRightAccessory => (LegRightAccessory, null),
        Category.ArmLeft => (ArmLeftMesh, null),
        Category.ArmLeftAccessory => (ArmLeftAccessory, null),
        Category.ArmRight => (ArmRightMesh, null),
        Category.ArmRightAccessory => (ArmRightAccessory, null),
        Category.Torso or Category.Clothes => (Torso, TorsoBack),
        Category.TorsoAccessory => (TorsoAccessory, null),
        Category.Head or Category.Hat or Category.Mask => (Head, null),
        Category.Ears => (Ears, null),
        Category.EarsAccessory => (EarsAccessory, null),
        _ => null,
    };

    /// <summary>
    /// Gives a part an animation, at the frame of its limb's pose. The animation it already has changes nothing.
    /// </summary>
    public void Show(BodyPart part, MeshAnimationAsset? animation)
    {
        if (this[part] is not { } animator || animator.Animation == animation) return;

        animator.Animation = animation;
        animator.Jump(poseFrames[(int)part]);
    }

    public void PressHairFlat(bool isFlat) => Pose(isFlat ? UnderHatFrame : 0, HairFront, HairBack);

    public void HangEarrings(int frame) => Pose(frame, EarsAccessory);

    /// <summary>A skirt ends where the legs would begin, for it would hang out under what hides them.</summary>
    public void TuckInSkirt(bool isTuckedIn)
    {
        isSkirtTuckedIn = isTuckedIn;
        Pose(isTuckedIn ? TuckedInFrame : poseFrames[(int)LegLeftMesh], ShirtFront);
    }

    /// <summary>Capes, tails and wings would stick out of a bed.</summary>
    public void ShowBack(bool isShown) => SetVisible(isShown, ShirtBack, TorsoBack);

    public void SetVisible(bool visible, params ReadOnlySpan<BodyPart> parts)
    {
        foreach (var part in parts) this[part]?.SvgMeshInterface.SetVisible(visible);
    }

    public void SetGlow(bool glows, params ReadOnlySpan<BodyPart> parts)
    {
        foreach (var part in parts) this[part]?.SvgMeshInterface.UpdateLightShader(useLighting: !glows);
    }

    /// <summary>Colours the shapes of one user type, in all frames and all later drawings of these parts.</summary>
    public void Tint(Color color, UserType userType, params ReadOnlySpan<BodyPart> parts)
    {
        foreach (var part in parts) this[part]?.SetAlternateColor(color, userType);
    }

    void Follow(BodyPart leader, BodyPart[] followers, int frame)
    {
        poseFrames[(int)leader] = frame;
        Pose(frame, followers);
        if (isSkirtTuckedIn) TuckInSkirt(true); // However the legs move under there.
    }

    void Pose(int frame, params ReadOnlySpan<BodyPart> parts)
    {
        foreach (var part in parts)
        {
            poseFrames[(int)part] = frame;
            this[part]?.Jump(frame);
        }
    }

    void Collect(Node node)
    {
        if (Enum.TryParse<BodyPart>(node.Name, out var part)) animators[(int)part] ??= node.Get<MeshAnimator>();

        // Skips what the figure carries: a baby in its arms has parts of the same names.
        foreach (var child in node.Children)
            if (child.Get<ComponentContainer>() is not { IsBaseObject: true }) Collect(child);
    }
}
