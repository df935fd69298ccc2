/*
 * Shows and changes settings that reach beyond one scene: onboarding, locale, test version, and
 * what is known of the server. Build lays them out from top to bottom. The buttons ask the game
 * for their label or highlight again and again, so they follow changes made elsewhere. The server
 * texts are plain strings, settled when the page is built.
 */
using Quarn.Navigation;

namespace Quarn.Qa;

/// <summary>The page for the hints, the language, the A/B version and the game's server.</summary>
public sealed class OptionsPage : QAPage
{
    /// <summary>
    /// The page only reads the preference under this key and shows it as it is stored.
    /// </summary>
    const string AccountInfoKey = "vorn_server_qa_tool_account_info";

    static readonly string[] Locales =
    [
        "en-US", "sv-SE", "ar-EG", "da-DK", "de-DE", "es-ES", "es-MX", "fi-FI", "fr-FR", "fr-CA", "id-ID", "it-IT",
        "ja-JP", "ko-KR", "nl-NL", "nb-NO", "pt-BR", "pt-PT", "ru-RU", "th-TH", "tr-TR", "zh-CN", "zh-TW",
    ];

    protected override void Build(QAHelper list)
    {
        list.Heading("Onboarding");
        list.QAButton("Hints", () => Onboarding.ShouldPlayFTUE = !Onboarding.ShouldPlayFTUE)
            .Reads(() => Onboarding.ShouldPlayFTUE ? "Disable onboarding" : "Enable onboarding");

        list.Heading("Locale");
        // Highlighted while no override locale is set; choosing a code below moves the highlight
        // to that code's button.
        list.QAButton("System", () => LanguageButton.Choose(""))
            .Reads(() => $"System: {Game.Platform.Host.PreferredLanguages.FirstOrDefault()}")
            .ChosenWhile(() => Locale.GetOverrideLocale() is null);
        list.Row(6);
        foreach (var code in Locales)
            list.QAButton(code, () => LanguageButton.Choose(code)).ChosenWhile(() => Locale.GetOverrideLocale() == code);

        list.Heading("A-B-(Z)-testing");
        list.MakeCounter("Version", StepVersion, () => $"Version: {ABTesting.ActiveVersion}");

        list.Heading("Server");
        // The four texts below fill two rows of a narrow and a wide cell: environment beside
        // address, then account beside its info.
        list.Row([1f, 2f]);
        if (Web.Network.IsRemote) list.QAText("PRODUCTION", ToolColors.RedInk);
        else list.QAText("STAGING");
        list.QAText(Web.Network.Root);
        list.QAText("Account");
        list.QAText(Game.Preferences.GetText(AccountInfoKey) is not "" and var info ? info : "No info..");
        list.Row(1);
        list.QAText($"Save Version: {SaveDataWriter.CurrentVersion}", ToolColors.GreenInk);
    }

    static void StepVersion(int step)
    {
        var count = Enum.GetValues<ABTesting.Version>().Length;
        // The remainder is taken twice because C# keeps the sign of a negative one. With 3
        // versions, stepping down from 0 gives -1 % 3 = -1, then (-1 + 3) % 3 = 2, the last. This
        // relies on the enum's values running from 0 without gaps.
        ABTesting.ActiveVersion = (ABTesting.Version)((((int)ABTesting.ActiveVersion + step) % count + count) % count);
    }
}
