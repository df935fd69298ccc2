namespace Quarn.Ui;

/// <summary>Shows the text of a key when it starts, and again whenever the language changes.</summary>
public abstract class Localizer : Component, IUpdate, IChecksContent
{
    [Authored] public string LocalizationKey = "";

    string? shownIn;

    public void CheckContent(Action<string> complain) => Locale.CheckKey(LocalizationKey, complain);

    public void Update(float dt)
    {
        if (shownIn != Locale.GetLanguage()) Start();
    }

    protected override void Start()
    {
        shownIn = Locale.GetLanguage();
        Show(Locale.GetLocalizedString(LocalizationKey));
    }

    protected abstract void Show(string text);
}

/// <summary>For the text renderer beside it, in capitals or small letters if wanted.</summary>
public sealed class LocalizeUIText : Localizer
{
    public enum CaseModifier { Normal = 0, ToUpper = 1, ToLower = 2 }

    [Authored] public CaseModifier Case;

    // Turkish pairs i with İ, and ı with I.
    protected override void Show(string text) => Node.Need<TextRenderer>().Text = (Case, Locale.GetLanguage()) switch
    {
        (CaseModifier.ToUpper, "tr") => text.Replace('i', 'İ').Replace('ı', 'I').ToUpperInvariant(),
        (CaseModifier.ToLower, "tr") => text.Replace('İ', 'i').Replace('I', 'ı').ToLowerInvariant(),
        (CaseModifier.ToUpper, _) => text.ToUpperInvariant(),
        (CaseModifier.ToLower, _) => text.ToLowerInvariant(),
        _ => text,
    };
}

/// <summary>For the text renderer beside it, broken into lines if wanted.</summary>
public sealed class LocalizeTextMesh : Localizer
{
    const float Width = 700f; // In the unit of the font size.

    /// <summary>Any value above 0 switches the breaking on. The width is always the same.</summary>
    [Authored] public float WrapWidth;

    protected override void Show(string text)
    {
        var mesh = Node.Need<TextRenderer>();
        mesh.Text = WrapWidth > 0f ? Locale.GetStringConstrainedToWidth(text, mesh.Style, mesh.Style.FontSize, Width) : text;
    }
}

/// <summary>For a text view that is no <see cref="LocalizedTextView"/>.</summary>
public sealed class LocalizeTextView : Localizer
{
    /// <summary>Null for the one on this node.</summary>
    [Authored] public VornTextView? TextView;

    protected override void Show(string text) => (TextView ?? Node.Need<VornTextView>()).SetText(text);
}
