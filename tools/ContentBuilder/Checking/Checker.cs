/*
 * Rechecks only the scenes whose verdict from the last build no longer holds, and joins their
 * default states with the remembered ones. Run drops all verdicts when the common stamp differs;
 * otherwise a title is due when it has no verdict or when the files of the scenes it read have
 * changed. Check notes these scenes while it works. Media must have compiled first, since the
 * common stamp takes in its list of drawing names.
 */
using Quarn.Places;
using Quarn.Presentation;

namespace Quarn.ContentBuilder;

/// <summary>Checks the texts and makes the default states. When only scenes have changed, it looks only at those.</summary>
public sealed class Checker(Project project, Sources sources, ContentProblems problems)
{
    /// <summary>Stands for all templates and settings among the titles of scenes.</summary>
    const string Shared = "";

    /// <summary>
    /// Turns false at the first problem and stays so: later texts are still checked, but no more
    /// places are opened.
    /// </summary>
    bool textsAreSound;

    public BuildTime Time { get; init; } = new("Check");

    /// <returns>The default states of all places; worthless if there are problems.</returns>
    public List<ShippedFile> Run(Platform platform)
    {
        var last = LastCheck.Read(project.Cache);
        if (last.CommonStamp != CommonStamp(last.LookedInto)) last = new();

        List<string> titles = [Shared, .. sources.SceneTitles];
        var due = titles.FindAll(title =>
            last.Verdicts.GetValueOrDefault(title) is not { } old || old.Stamp != StampOf(old.Scenes));
        if (due.Count == 0) return last.DefaultStates;

        using var game = new Game(platform with { IsPlaying = false, Problems = problems });
        textsAreSound = !problems.Any;
        foreach (var title in due)
            Time.Measure("Check", () => last.Verdicts[title] = Check(title), scene: title == Shared ? null : title);
        // Nothing is stored, so the next build starts again from the last flawless check.
        if (problems.Any) return [];

        last.DefaultStates = DefaultStates.Join(titles.SelectMany(title => last.Verdicts[title].Files));
        // Drawings from earlier runs stay in the set, because verdicts that were not renewed still
        // rest on them. The stamp is then taken again, over the larger set.
        last.LookedInto.UnionWith(SVGMeshResource.Instance.LookedInto.Select(drawing => WithoutFrame(drawing.Info.Name)));
        last.CommonStamp = CommonStamp(last.LookedInto);
        last.Write(project.Cache);
        return last.DefaultStates;
    }

    static string WithoutFrame(string name) => name.Split('.')[0];

    Verdict Check(string title)
    {
        // The titles keep the order in which they were read, since the stamp joins them in that
        // order.
        List<string> read = [title];
        void Note(string scene)
        {
            if (!read.Contains(scene)) read.Add(scene);
        }

        Game.Content.SceneAskedFor += Note;
        CheckText(title);
        var files = title != Shared && textsAreSound ? CheckPlace(title) : [];
        Game.Content.SceneAskedFor -= Note;
        return new(read, StampOf(read), files);
    }

    void CheckText(string title)
    {
        var before = problems.All.Count;
        if (title == Shared) ContentCheck.RunOnTemplatesAndSettings(Game.Content);
        else ContentCheck.RunOnScene(Game.Content, title);
        textsAreSound &= problems.All.Count == before;
    }

    List<ShippedFile> CheckPlace(string title)
    {
        if (!DefaultStates.IsSaved(title)) return [];

        var files = DefaultStates.OpenAndSave(title);
        CheckedPlace.RunChecks(problems);
        return files;
    }

    string StampOf(List<string> scenes) => string.Concat(scenes.Select(sources.StampOfScene));

    string CommonStamp(HashSet<string> lookedInto)
    {
        // Redrawing an .svg that was not looked into changes nothing here; adding or removing a
        // drawing does, through the names.
        bool Counts(Sources.Source file) =>
            file.Scene is null && (Path.GetExtension(file.Name) != ".svg" || lookedInto.Contains(WithoutFrame(file.Name)));

        return Sources.Digest([sources.Stamp(Counts), .. sources.SceneTitles, Media.DrawingNames(project)]);
    }
}
