namespace Quarn.Ui;

/// <summary>A text view whose text is a key: it shows what stands for that in the current language.</summary>
public sealed class LocalizedTextView : VornTextView
{
    protected override string ShownText => Locale.GetLocalizedString(Text);

    public override void CheckContent(Action<string> complain)
    {
        base.CheckContent(complain);
        if (Text != "") Locale.CheckKey(Text, complain);
    }
}
