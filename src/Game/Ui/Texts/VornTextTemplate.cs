namespace Quarn.Ui;

/// <param name="Language">A language's code, or the beginning of one: pt serves pt-PT too.</param>
/// <param name="FontSize">Null keeps the usual one.</param>
public readonly record struct VornLocalizedTextTemplate([property: Authored] string Language, [property: Authored] int? FontSize);

/// <summary>A style that text views share, with other font sizes for some languages.</summary>
public sealed class VornTextTemplate : Asset
{
    [Authored] public VornTextParameters BasicParameters = new();

    /// <summary>The first that fits a language holds.</summary>
    [Authored] public VornLocalizedTextTemplate[] LocalizedTextTemplates = [];

    public VornTextParameters GetParametersForLanguage(string language)
    {
        foreach (var (beginning, fontSize) in LocalizedTextTemplates)
            if (language.StartsWith(beginning, StringComparison.Ordinal))
                return BasicParameters with { FontSize = fontSize ?? BasicParameters.FontSize };
        return BasicParameters;
    }
}
