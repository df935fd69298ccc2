namespace Quarn.Places;

/// <summary>
/// One particular placed thing, wherever it has been carried. Content writes its first scene and its name, "Home/Teddy",
/// or the path as written for one among another's children.
/// </summary>
public sealed class ThingReference : IFromText<ThingReference>, IChecksContent
{
    readonly string title;
    readonly string path;

    ThingReference(string title, string path) => (this.title, this.path) = (title, path);

    public IDcomponent Id => field ??= Travellers.FindId(title, path) ?? FindAuthored()?.Id ?? IDcomponent.Empty;

    public static ThingReference FromText(string text, ContentLibrary content)
    {
        if (text.Split('/', 2) is not [{ Length: > 0 } title, var path])
            throw new ContentException($"Write a thing with its scene, like \"Home/Teddy\", not \"{text}\".");

        return content.SceneTitles.Contains(title)
            ? new(title, path)
            : throw new ContentException($"There is no scene \"{title}\".{Spelling.Suggest(title, content.SceneTitles)}");
    }

    /// <summary>Null while it is not in the open place, or before that has loaded.</summary>
    public ComponentContainer? FindInPlay() => OvraSerialization.Instance.FindInPlay(Id);

    /// <summary>Another thing of the same template is not it.</summary>
    public bool Is(ComponentContainer? thing) => Id.HasData && thing?.Id == Id;

    public void CheckContent(Action<string> complain)
    {
        if (FindAuthored() is not { MySaveState.IsSaved: true })
            complain($"{title} has no saved thing \"{path}\".{Spelling.Suggest(path, Game.Content.PlacedByPath(title).Keys)}");
    }

    public override string ToString() => $"{title}/{path}";

    ComponentContainer? FindAuthored() => Game.Content.PlacedByPath(title).GetValueOrDefault(path)?.Get<ComponentContainer>();
}
