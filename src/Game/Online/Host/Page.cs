using System.Text.Json;

namespace Quarn.Bramkit;

/// <summary>What the viewer shows. A text is a key of the game's texts, or else is shown as it stands.</summary>
public sealed record Page(string Title, string? Picture = null, string[]? Paragraphs = null, Page.Link[]? Links = null)
{
    const int LargestFile = 32 << 10;
    const int MostParts = 30;
    const int LongestText = 1000;

    static readonly JsonSerializerOptions Strict = new(JsonSerializerOptions.Web)
    {
        RespectNullableAnnotations = true,
        RespectRequiredConstructorParameters = true,
    };

    /// <param name="Page">The address of another page.</param>
    /// <param name="Message">For the game.</param>
    /// <param name="Url">An address outside the game.</param>
    public sealed record Link(string Text, string? Page = null, string? Message = null, string? Url = null);

    public IEnumerable<string?> Texts => [Title, .. Paragraphs ?? [], .. (Links ?? []).Select(link => link?.Text)];

    /// <summary>Null for what is no page, or too large for one.</summary>
    public static Page? Read(byte[] file)
    {
        try
        {
            var page = file.Length <= LargestFile ? JsonSerializer.Deserialize<Page>(file, Strict) : null;
            return page?.Texts.Count() <= MostParts && page.Texts.All(text => text?.Length <= LongestText) ? page : null;
        }
        catch (JsonException)
        {
            return null;
        }
    }
}
