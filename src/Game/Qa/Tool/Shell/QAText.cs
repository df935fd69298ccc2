namespace Quarn.Qa;

/// <summary>A line of the tool that keeps itself up to date.</summary>
[MadeByCode]
public sealed class QAText : Component, IUpdate
{
    [Authored] public VornTextView Text = null!;

    Func<string> source = () => "";

    [Reported] public string Label => Text.Text;

    public void Show(Func<string> text, Color? color)
    {
        source = text;
        Text.Text = text();
        Text.SetInk(color ?? ToolColors.Ink);
    }

    public void Update(float dt) => Text.Text = source();
}
