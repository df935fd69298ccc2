namespace Quarn.Qa;

/// <summary>Makes the button beside it choose a language in place of the device's.</summary>
public sealed class LanguageButton : Component, IVornButtonListener
{
    /// <summary>Such as "pt-BR"; empty for the device's own again.</summary>
    [Authored] public string Code = "";

    public static void Choose(string code)
    {
        Locale.SetOverrideLocale(code);
        Locale.SetOverrideLanguage(code);
    }

    public void ButtonTapped(VornButton button) => Choose(Code);

    protected override void Created() => Node.Need<VornButton>().AddListener(this);
}
