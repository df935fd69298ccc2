namespace Quarn.Qa;

/// <summary>One saved world in the server's list.</summary>
/// <param name="Ts">Milliseconds since 1970, in UTC.</param>
public sealed record SaveEntry(
    string? Id, string? Title, int BinaryVersionNumber, long Ts, string? AppTitle, SaveEntry.App?[]? Apps, string? BuildVersion)
{
    public sealed record App(string? Title);

    public bool IsCompatible => BuildVersion == WorldBundle.BuildVersion;

    public DateTimeOffset LocalTime =>
        DateTimeOffset.FromUnixTimeMilliseconds(Math.Clamp(Ts, 0, 1000L * uint.MaxValue)).ToOffset(Game.Time.Moment.Offset);
}
