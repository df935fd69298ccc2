using Quarn.Characters;
using Quarn.Objects;

namespace Quarn.ContentBuilder;

/// <param name="On">The template of a seat or a bed.</param>
/// <param name="Seat">A seat or a bed of the open place, in place of a template.</param>
/// <param name="Left">The template of what the left hand holds.</param>
/// <param name="Swing">Degrees by which all limbs trail to one side.</param>
sealed record Pose(string? On = null, string? Left = null, string? Right = null, float Swing = 0f, WorldSurface? Seat = null)
{
    public static Pose[] All { get; } =
        [new(), new(On: "Yellow chair"), new(Left: "Teddy", Right: "Ice cream"), new(On: "Blue bed"), new(Swing: -35f)];
}

/// <summary>Somebody who poses for one cell of a sheet.</summary>
/// <param name="Wears">The template of a thing on the head or face that no look can name.</param>
sealed record Model(
    string Name, Template Template, CharacterFeatureSet Look, Pose Pose, FaceExpressionEnum? Expression = null,
    string? Wears = null)
{
    const int StepsToSettle = 30;

    public static Model Of(Template template) =>
        new(template.Name, template, template.Root.Need<CharacterPartHelper>().FeatureSet, new());

    public Model With(CharacterFeatureCategoryEnum category, CharacterFeatureAsset? feature)
    {
        var look = Look;
        look.SetFeatureByCategory(category, feature?.FeatureId ?? FeatureId.None);
        return this with { Name = feature?.Name ?? "none", Look = look };
    }

    /// <summary>Takes its pose at the origin, as it would in play.</summary>
    /// <returns>The figure, or the furniture that carries it.</returns>
    public Node Appear()
    {
        var character = Game.World.Instantiate(
            Template.Root, prepare: node => node.Need<CharacterPartHelper>().FeatureSet = Look,
            leaveOut: node => node.Get<Item>() is not null).Need<Character>();
        Give(Worn(Look.HatID), character.HatSpot);
        Give(Worn(Look.MaskID), character.MaskSpot);
        var goesOnHead = Wears is not null && Game.Content.Template(Wears).Root.Need<Item>().Attachable.AttachToHead;
        Give(Wears, goesOnHead ? character.HatSpot : character.MaskSpot);
        Give(Pose.Left, character.Arms.Left!.Hand);
        Give(Pose.Right, character.Arms.Right!.Hand);
        var furniture = Pose.On is { } template ? Game.Content.Template(template).Instantiate() : null;
        var seat = Pose.Seat ?? furniture?.GetAllInChildren<WorldSurface>().First(SeatSheets.TakesPeople);
        if (seat is not null) Rest(character, seat);
        for (var step = 0; step < StepsToSettle; step++) Game.World.Step();

        foreach (var limb in character.Node.GetAllInChildren<FollowLimb>()) limb.Node.LocalAngle += Pose.Swing;
        if (Expression is { } face) character.FaceAnimator.SetExpressionAndStay(face);
        return furniture ?? character.Node;
    }

    static string? Worn(FeatureId id) => CharacterFeatureHub.GetSharedInstance().GetCharacterFeature(id)?.Name;

    static void Give(string? template, ComponentContainer taker)
    {
        if (template is null) return;

        var thing = Game.Content.Template(template).Instantiate().Need<ComponentContainer>();
        thing.DepthSorting.AttachToParentDepthSorter(taker.Node);
    }

    static void Rest(Character character, WorldSurface seat)
    {
        var top = seat.Node.Need<Collider>();
        character.Node.Position2D = seat.Type switch
        {
            SurfaceType.Bed => character.GetBedPos(top, default, seat.BedHeadSide),
            SurfaceType.CharacterFloor => top.Bounds.Center,
            _ => character.GetSitPos(top, default, seat.Type),
        };
        seat.CharacterReact = seat.Type == SurfaceType.Bed;
        character.DepthSorting.AttachToParentDepthSorter(seat.Node);
    }
}
