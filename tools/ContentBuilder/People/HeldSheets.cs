/*
 * Opens the built pack in a game and has FigureSheet save pages with four rows: for Mina and then
 * for Pip, the things in the left hand and then in the right. The columns line up, since all rows
 * go through the same sorted list, and each cell is labelled with the thing instead of the holder.
 */
using Quarn.Characters;
using Quarn.Objects;

namespace Quarn.ContentBuilder;

/// <summary>Contact sheets of everything that hands take, in either hand of a child and of a baby.</summary>
static class HeldSheets
{
    static readonly Framing Framing = new(new(new(-2.1f, -0.2f), new(2.1f, 4.3f)), FollowsHead: false, PixelsPerUnit: 45f);

    /// <param name="words">Only things whose name has one of these; none means all.</param>
    public static int Write(Project project, string[] words)
    {
        using var game = new Game(new(ContentPack.Open(project.PackFile), project.Cache.Sub("data")));
        var things = Game.Content.Templates.Where(IsForHands).Select(template => template.Name)
            .Where(name => words is [] || words.Any(word => name.Contains(word, StringComparison.OrdinalIgnoreCase)))
            .Order(StringComparer.Ordinal).ToList();
        if (things is []) return 0;

        var holders = new[] { "Mina", "Pip" }.Select(name => Model.Of(Game.Content.Template(name)));
        FigureSheet.Save(project, "held", Framing, holders.SelectMany(holder => new[]
        {
            things.Select(thing => holder with { Name = thing, Pose = new(Left: thing) }),
            things.Select(thing => holder with { Name = thing, Pose = new(Right: thing) }),
        }));
        return 0;
    }

    /// <summary>
    /// The first case settles every character, so one that is not a baby is left out even if it
    /// could be dragged and held.
    /// </summary>
    static bool IsForHands(Template template) => template.Root.Get<PlaysetObject>() switch
    {
        Character => template.Root.Need<CharacterPartHelper>().FeatureSet.Age == AgeSetting.Baby,
        { Drag.Enabled: true, Attachment.AttachToHand: true } => true,
        _ => false,
    };
}
