namespace Quarn.Qa;

/// <summary>Which of several variants a tester is trying: a letter that is kept in the preferences.</summary>
public static class ABTesting
{
    public enum Version { A, B, C, D, E, F, G, H, I, J, K, L, M, N, O, P, Q, R, S, T, U, V, W, X, Y, Z }

    const string PreferenceKey = "active_ab_test_version";

    public static Version ActiveVersion
    {
        get => (Version)Game.Preferences.GetInt(PreferenceKey) is var stored && Enum.IsDefined(stored) ? stored : Version.A;
        set => Game.Preferences.Set(PreferenceKey, (int)value);
    }
}
