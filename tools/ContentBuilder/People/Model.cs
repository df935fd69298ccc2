using Quarn.Characters;
using Quarn.Objects;
using Quarn.Presentation;

namespace Quarn.ContentBuilder;

/// <param name="Frame">0 is straight; 1 holds and sits.</param>
/// <param name="ArmSpread">Degrees outwards from where the arms rest.</param>
/// <param name="Swing">Degrees by which all limbs trail to one side.</param>
sealed record Pose(int Frame = 0, float ArmSpread = 0f, float Swing = 0f)
{
    public static Pose[] All { get; } = [new(), new(Frame: 1), new(Swing: -35f), new(ArmSpread: 100f, Swing: 12f)];
}

/// <summary>Somebody who poses for one cell of a sheet.</summary>
sealed record Model(string Name, Template Template, CharacterFeatureSet Look, Pose Pose, FaceExpressionEnum Expression = default)
{
    public static Model Of(Template template) =>
        new(template.Name, template, template.Root.Need<CharacterPartHelper>().FeatureSet, new());

    public Model With(CharacterFeatureCategoryEnum category, CharacterFeatureAsset? feature)
    {
        var look = Look;
        look.SetFeatureByCategory(category, new(feature?.ID ?? 0));
        return this with { Name = feature?.Name ?? "none", Look = look };
    }

    /// <summary>Stands on the origin, with its parts sorted. No step is taken, so nothing moves it out of its pose.</summary>
    public Node Appear()
    {
        var figure = Template.Instantiate(prepare: node => node.Need<CharacterPartHelper>().FeatureSet = Look);
        var rig = figure.Need<CharacterPartHelper>().Rig;
        Bend(rig[BodyPart.ArmLeftMesh], Pose.Swing - Pose.ArmSpread);
        Bend(rig[BodyPart.ArmRightMesh], Pose.Swing + Pose.ArmSpread);
        Bend(rig[BodyPart.LegLeftMesh], Pose.Swing - Pose.ArmSpread / 4f);
        Bend(rig[BodyPart.LegRightMesh], Pose.Swing + Pose.ArmSpread / 4f);
        rig[BodyPart.Head]?.Node.LocalAngle = Pose.Swing / 4f;
        figure.GetInChildren<FaceAnimator>()?.SetExpressionAndStay(Expression);

        figure.Need<ComponentContainer>().DepthSorting.SetupDepth();
        SceneDepthHandler.Instance.LateUpdate(0f);
        return figure;
    }

    void Bend(MeshAnimator? limb, float angle)
    {
        limb?.Jump(Pose.Frame);
        limb?.Node.Parent!.LocalAngle += angle;
    }
}
