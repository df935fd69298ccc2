namespace Quarn.Presentation;

static class SoundNames
{
    /// <summary>The clips of a text such as "pop plop".</summary>
    public static List<SoundClip> Read(string text, ContentLibrary content) =>
        [.. text.Split([' ', ','], StringSplitOptions.RemoveEmptyEntries).Select(name => SoundClip.FromText(name, content))];
}
