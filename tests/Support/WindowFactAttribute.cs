namespace Quarn.Tests;

/// <summary>A test that opens a window. It is skipped where there is no screen; "./test" brings a virtual one.</summary>
sealed class WindowFactAttribute : FactAttribute
{
    public WindowFactAttribute()
    {
        string?[] screens =
            [Environment.GetEnvironmentVariable("DISPLAY"), Environment.GetEnvironmentVariable("WAYLAND_DISPLAY")];
        if (OperatingSystem.IsLinux() && screens.All(string.IsNullOrEmpty)) Skip = "There is no screen for a window (xvfb).";
    }
}
