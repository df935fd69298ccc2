/*
 * Cuts a recipe file into paragraphs, one for each "sound" or "tune" line, and makes recipes of
 * them. Sounds are read here and tunes by TuneReader. A mistake is noted in the problems and costs
 * only its own paragraph, so one run can report several. The recipes read so far are passed along,
 * since a "like" line may borrow from them.
 */
using System.Text.RegularExpressions;

namespace Quarn.SoundMaker;

/// <summary>Reads a file of recipes. Each begins with a line "sound NAME" or "tune NAME".</summary>
public static class RecipeReader
{
    static readonly Regex PlainName = new("^[a-z0-9]+(-[a-z0-9]+)*$");

    public static List<Recipe> Read(string text, string file, ContentProblems problems)
    {
        var recipes = new List<Recipe>();
        foreach (var lines in Paragraphs(RecipeLine.Split(text, file)))
        {
            try
            {
                // A mistake that has no place yet gets that of the heading. AddRange runs only
                // after the whole paragraph is read, so a broken one leaves nothing behind.
                recipes.AddRange(lines[0].Read(_ => ReadRecipes(lines, recipes)));
            }
            catch (ContentException mistake)
            {
                problems.Add(mistake.Where ?? lines[0].Where, mistake.Message);
            }
        }

        return recipes;
    }

    static List<List<RecipeLine>> Paragraphs(IEnumerable<RecipeLine> lines)
    {
        var paragraphs = new List<List<RecipeLine>>();
        foreach (var line in lines)
        {
            // Lines above the first heading become a paragraph too, which ReadRecipes then refuses
            // instead of dropping it silently.
            if (paragraphs.Count == 0 || line.Words[0] is "sound" or "tune") paragraphs.Add([]);
            paragraphs[^1].Add(line);
        }

        return paragraphs;
    }

    static Recipe[] ReadRecipes(List<RecipeLine> lines, List<Recipe> earlier)
    {
        if (lines[0].Words is not [("sound" or "tune") and var keyword, var name, .. var words] || !PlainName.IsMatch(name))
            throw new ContentException("A recipe begins with \"sound\" or \"tune\" and a name like door-open.");

        // The lines are joined from their words, so changed comments or spacing do not alter the
        // text, and the clip is not made again for them.
        var recipe = new Recipe(name, lines[0].Where) { Text = string.Join('\n', lines) };
        var options = Option.ParseAll(words).ToList();
        Recipe[] recipes = keyword == "tune"
            ? TuneReader.Read(recipe, options, lines[1..])
            : [ReadSound(recipe, options, lines[1..], earlier)];
        // A tune that has only joke parts fails here, because its notes are all in the second
        // recipe.
        return recipes[0].Layers.Count > 0 ? recipes : throw new ContentException($"Nothing is played in \"{name}\".");
    }

    static Recipe ReadSound(Recipe recipe, List<Option> options, List<RecipeLine> lines, List<Recipe> earlier)
    {
        recipe = options.Aggregate(recipe, (sound, option) => option.Key switch
        {
            "kind" => sound with { Kind = ReadKind(option.Value) },
            "loop" => sound with { Loop = option.Between(0.25f, 60f) },
            "beats" => sound with { Beats = (int)option.Between(1f, 200f) },
            "room" => sound with { Room = option.Share },
            _ => throw option.Unknown(),
        });

        foreach (var line in lines)
        {
            var (layers, borrowedText) = line.Read(words => ReadLayers(words, earlier));
            // The model's text is added so that a change to the model also remakes this clip. It
            // holds what the model itself borrowed, so chains work.
            recipe = recipe with { Layers = [.. recipe.Layers, .. layers], Text = recipe.Text + borrowedText };
        }

        return recipe;
    }

    static (List<Layer> Layers, string BorrowedText) ReadLayers(string[] words, List<Recipe> earlier)
    {
        if (words is not ["like", var name, .. var changes])
            return ([Instruments.Named(words[0]).With(Option.ParseAll(words[1..]))], "");

        var model = earlier.Find(recipe => recipe.Name == name)
            ?? throw new ContentException($"There is no sound \"{name}\" further up in this file.");
        // The changes apply to every borrowed layer. Kind, loop, beats and room are not borrowed.
        return ([.. model.Layers.Select(layer => layer.With(Option.ParseAll(changes)))], model.Text);
    }

    /// <summary>
    /// TryParse takes numbers as well: "99" parses, and only IsDefined refuses it.
    /// </summary>
    static SoundKind ReadKind(string text) => Enum.TryParse(text, ignoreCase: true, out SoundKind kind) && Enum.IsDefined(kind)
        ? kind
        : throw new ContentException($"The kinds are {string.Join(", ", Enum.GetNames<SoundKind>()).ToLowerInvariant()}.");
}
