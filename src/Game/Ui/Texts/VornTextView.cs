namespace Quarn.Ui;

/// <summary>Shows a text at its anchor point, fitted into its rectangle.</summary>
public class VornTextView : VornView
{
    [Authored] public string Text = "";
    [Authored] public VornTextComponent TextComponent = new();

    /// <summary>If there is one, it gives the component its parameters.</summary>
    [Authored] public VornTextTemplate? TextTemplate;

    (VornTextTemplate? Template, string Language) styledBy;

    public TextRenderer TextMesh => Node.GetOrAdd<TextRenderer>();

    protected virtual string ShownText => Text;

    /// <summary>The renderer's bounds are right when this returns. Setting <see cref="Text"/> waits for the layout.</summary>
    public void SetText(string text)
    {
        Text = text;
        UpdateTextComponent();
    }

    public virtual void UpdateTextComponent()
    {
        if (TextTemplate is not null && styledBy != (TextTemplate, Locale.GetLanguage()))
        {
            styledBy = (TextTemplate, Locale.GetLanguage());
            TextComponent.Parameters = TextTemplate.GetParametersForLanguage(styledBy.Language);
        }
        TextComponent.Update(ShownText, this);
    }

    protected override void FitContent() => UpdateTextComponent();
}
