using Quarn.Characters;
using Quarn.Core;
using Quarn.Objects;
using Quarn.Places;
using Quarn.Presentation;
using Quarn.Qa;

namespace Quarn.ContentBuilder;

/// <summary>Contact sheets of a baby, a child, a grown-up, a creature and a ball gown on all seats and beds of a place.</summary>
static class SeatSheets
{
    static readonly string[] Sitters = ["Pip", "Mina", "Bruno", "Mossel"];

    static CharacterFeatureAsset Gown =>
        CharacterFeatureHub.GetSharedInstance().GetAllCharacterFeatures().First(feature => feature.Name == "Ball gown");

    public static bool TakesPeople(WorldSurface surface) =>
        surface.SurfaceCollider.IsSeat || surface.Type is SurfaceType.Bed or SurfaceType.CharacterFloor;

    /// <param name="places">Their titles; none means all.</param>
    public static int Write(Project project, string[] places)
    {
        project.Cache.Delete("data"); // Or the places would be as the last run left them.
        using var session = new Session(new(ContentPack.Open(project.PackFile), project.Cache.Sub("data")));
        session.Launch();
        var robot = new Robot(session, (_, _) => { });
        var sitters = Sitters.Select(name => Model.Of(Game.Content.Template(name))).ToList();
        sitters.Add(sitters[2].With(CharacterFeatureCategoryEnum.Clothes, Gown));
        foreach (var place in places is [] ? [.. Titles.OfPlaces(Game.Platform.Content)] : places)
        {
            robot.Play($"goto \"{place}\"");
            foreach (var person in Character.AllInScene.ToArray()) OvraDestroyer.Destroy(person);
            session.Step();

            var seats = Game.Scenes.FindAll<WorldSurface>()
                .Where(seat => TakesPeople(seat) && seat.CanHaveCharacterOnIt)
                .DistinctBy(seat => (seat.Node.Parent?.Get<SvgMeshInterface>()?.Drawing ?? (object)seat, seat.Node.AuthoredName))
                .OrderByDescending(seat => seat.SurfaceCollider.CharacterFloorFlags) // Those for babies alone come last.
                .ToList();
            if (seats is [_, ..]) FigureSheet.Save(project, $"seated-{place}", Framing.Seated, sitters.Select(sitter => seats
                .Where(seat => seat.SurfaceCollider.CanStandOnCharacterFloor(sitter.Look.Age))
                .Select(seat => sitter with { Name = NameOf(seat), Pose = new(Seat: seat) })));
        }
        return 0;
    }

    static string NameOf(WorldSurface seat) => $"{seat.GetBaseObject()?.Node.AuthoredName}/{seat.Node.AuthoredName}";
}
