/*
 * Hands the variables of a row to SystemLanguages.FromEnvironment and compares the languages it
 * lists: LC_ALL beats LC_MESSAGES, which beats LANG, while the list in LANGUAGE goes before LANG,
 * and C names no language.
 */
using Quarn.Desktop;

namespace Quarn.Tests.Desktop;

public sealed class SystemLanguageTests
{
    [Theory]
    [InlineData("LANG=de_AT.UTF-8", "de-AT")]
    [InlineData("LANG=en_US.UTF-8 LANGUAGE=de:en", "de en en-US")]
    [InlineData("LANG=en_US.UTF-8 LC_MESSAGES=sr_RS@latin", "sr-RS")]
    [InlineData("LANG=en_US.UTF-8 LC_MESSAGES=fr_FR LC_ALL=sv_SE", "sv-SE")]
    [InlineData("LANG=en_US.UTF-8 LC_ALL=C.UTF-8", "")]
    [InlineData("LANG=C.UTF-8 LANGUAGE=de", "de")]
    [InlineData("LANGUAGE=de", "de")]
    public void The_environment_of_a_Linux_system_tells_the_languages(string environment, string expected)
    {
        var variables = environment.Split(' ').Select(variable => variable.Split('='))
            .ToDictionary(pair => pair[0], pair => pair[1]);

        // GetValueOrDefault answers null for a variable that the row does not set.
        Assert.Equal(expected, string.Join(' ', SystemLanguages.FromEnvironment(variables.GetValueOrDefault)));
    }
}
