/*
 * Checks that the texts of the message window suit the letters it can write, in each language that
 * the LocaleService knows.
 */
using Quarn.Desktop;

namespace Quarn.Tests.Desktop;

public sealed class MessageWindowTests : IDisposable
{
    readonly TestGame game = new();

    public void Dispose() => game.Dispose();

    [Theory]
    [InlineData("START_OPEN_ALREADY")]
    [InlineData("START_NEWER_GAME")]
    [InlineData("START_NO_GRAPHICS")]
    [InlineData("START_NO_FOLDER")]
    [InlineData("PARENTS_NOTHING_SAVED")]
    public void A_text_has_only_letters_that_its_window_can_write(string key)
    {
        var texts = new LocaleService();
        Assert.All(texts.Localizations.Keys, language =>
        {
            texts.OverrideLanguage = language;
            var withAllLetters = MessageWindow.TextFor(key, texts, writesAllLetters: true);
            // Neither the zero-width space nor the word joiner may reach the window, even if it
            // writes all letters; without them the limit is ÿ, the end of Latin-1.
            Assert.DoesNotContain(withAllLetters, letter => letter is '\u200B' or '\u2060');
            Assert.DoesNotContain(MessageWindow.TextFor(key, texts, writesAllLetters: false), letter => letter > 'ÿ');
        });

        texts.OverrideLanguage = "de";
        // German fits into that limit, so its text must begin unchanged instead of giving way to
        // another language.
        Assert.StartsWith(texts.GetLocalizedString(key)![..10], MessageWindow.TextFor(key, texts, writesAllLetters: false));
    }
}
