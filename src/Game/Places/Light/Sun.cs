namespace Quarn.Places;

/// <summary>Whether it is day, for the whole game. It is kept in the preferences, so the night outlasts a restart.</summary>
public static class Sun
{
    const string Preference = "SunStateIsDay";

    public static bool IsDay => Game.Preferences.GetInt(Preference, 1) == 1;

    public static void SetDay(bool isDay) => Game.Preferences.Set(Preference, isDay ? 1 : 0);
}
