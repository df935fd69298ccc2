/*
 * Tests the path of a text from its source file to the screen: the build compiles and checks it,
 * the table stores it as bytes, the game picks a language and looks it up, and the font draws it.
 * Tests that need the shipped texts or the language choice start a TestGame, through which the
 * locale service is loaded; those on styles, bytes and the compiler work without one.
 */
using Quarn.ContentBuilder;

namespace Quarn.Tests.Ui;

public sealed class LanguageTests
{
    /// <summary>
    /// Regions can decide the script or variant (TW gives Traditional Chinese, AO the Portuguese of
    /// Portugal), close relatives stand in (nb for nn), and "in" is the old code for Indonesian. In
    /// "tlh fr-CA" the first language cannot be served, so the second is taken; with none left,
    /// English is.
    /// </summary>
    [Theory]
    [InlineData("zh-TW", "zh-Hant")]
    [InlineData("zh-CN", "zh-Hans")]
    [InlineData("zh", "zh-Hans")]
    [InlineData("yue-HK", "zh-Hant")]
    [InlineData("in-ID", "id")]
    [InlineData("nn-NO", "nb")]
    [InlineData("pt-BR fr-CA", "pt")]
    [InlineData("tlh fr-CA", "fr-CA")]
    [InlineData("es-ES", "es")]
    [InlineData("es-419", "es-MX")]
    [InlineData("pt-AO", "pt-PT")]
    [InlineData("tlh-QO", "en")]
    public void The_first_language_of_the_device_that_can_be_served_is_chosen(string device, string expected)
    {
        using var game = new TestGame();

        LocaleService.Instance.UpdatePreferredLanguage(device.Split(' '));

        Assert.Equal(expected, Locale.GetLanguage());
    }

    [Fact]
    public void A_missing_text_falls_back_on_English_in_its_own_order_then_on_the_default_then_on_the_key()
    {
        using var game = new TestGame();
        LocaleService.Instance.Localizations["en"]["NEW"] = "first {0} second";
        LocaleService.Instance.Localizations["ar"]["NEW"] = "";
        Locale.SetOverrideLanguage("ar-EG");

        Assert.True(Locale.IsCurrentLanguageRTL());
        var filledIn = Locale.GetLocalizedStringWithFormat("NEW", null, 12);
        // The text came from English, so it must break as left-to-right text does although the
        // current language is Arabic: "first 12" stays on the upper line, and "second" no longer
        // fits the width of 40.
        Assert.Equal("first 12\nsecond", Locale.GetStringConstrainedToWidth(filledIn, new(), 10f, 40f));
        Assert.Equal("default", Locale.GetLocalizedString("NONE", "default"));
        Assert.Equal("NONE", Locale.GetLocalizedString("NONE"));
    }

    [Theory]
    [InlineData(FontStyle.Normal)]
    [InlineData(FontStyle.Bold)]
    public void Every_letter_of_every_text_is_drawn(FontStyle fontStyle)
    {
        using var game = new TestGame();
        var style = new TextStyle { FontStyle = fontStyle };
        var texts = LocaleService.Instance.Localizations.Values.SelectMany(texts => texts.Values).ToList();

        Assert.All(texts, text => Assert.DoesNotContain(new TextLayout(text, style).Glyphs, glyph => glyph.IsMissing));
        // A glyph may exist and still draw nothing, so each letter and digit must also yield
        // triangles. Spaces and the like are left out, as they rightly have none.
        Assert.All(
            texts.SelectMany(text => text.EnumerateRunes()).Distinct().Where(System.Text.Rune.IsLetterOrDigit),
            letter => Assert.NotEmpty(TextMesh.Of(letter.ToString(), style).Indices));
        // A private-use character that the font lacks proves that IsMissing can be true; otherwise
        // the check above might pass without testing anything.
        Assert.Contains(new TextLayout("\U0010FFFD", style).Glyphs, glyph => glyph.IsMissing);
    }

    [Fact]
    public void The_first_entry_of_a_style_that_fits_the_language_holds()
    {
        var style = new VornTextTemplate { LocalizedTextTemplates = [new("pt", 30), new("pt-BR", 28)] };

        // Both entries fit pt-BR, and the order decides: "pt" stands first, so 30 wins over the
        // closer match's 28.
        Assert.Equal(30, style.GetParametersForLanguage("pt-BR").FontSize);
        Assert.Same(style.BasicParameters, style.GetParametersForLanguage("sv"));
    }

    [Fact]
    public void The_table_keeps_its_bytes()
    {
        // Each ä takes two bytes in UTF-8, so 64 of them take 128, one more than seven bits can
        // hold. This makes the length itself part of the test.
        var bytes = LocaleFileIO.WriteBinaryLocalization(new() { ["en"] = new() { ["K"] = new('ä', 64) } });

        Assert.Equal([1, 0, 0, 0, 2, (byte)'e', (byte)'n', 1, 0, 0, 0, 1, (byte)'K', 0x80, 1, 0xC3, 0xA4], bytes[..17]);
        // The extra byte at the end shows that reading stops after the last text and tolerates
        // what follows.
        Assert.Equal(new string('ä', 64), LocaleFileIO.ReadBinaryLocalization([.. bytes, 7])["en"]["K"]);
    }

    /// <summary>
    /// In the second case the German text has the letter O in braces where English has a zero,
    /// which the eye easily misses.
    /// </summary>
    [Theory]
    [InlineData("[HI]\nen Hi\nde Hallo", "a, line 1: HI lacks a text in ar, da, es,")]
    [InlineData("[HI]\nen Hi {0}\nde Hallo {O}", "a, line 1: HI has other {placeholders} in de")]
    [InlineData("[HI]\nen Hi\nse Hej", "a, line 3: The game has no language \"se\"")]
    [InlineData("[HI]\n[HI]", "a, line 2: HI stands in a, line 1 already")]
    [InlineData("en Hi", "a, line 1: Write a [KEY]")]
    public void The_build_says_what_is_wrong_with_a_text(string file, string complaint)
    {
        var problems = new ContentProblems();

        TextCompiler.Compile([("a", file)], problems);

        // Only the start of one problem has to match, so the list of languages may grow and other
        // problems may be reported too.
        Assert.Contains(problems.All, problem => problem.StartsWith(complaint));
    }
}
