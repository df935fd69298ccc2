namespace Quarn.Tests;

/// <summary>A theory that runs another program. It is skipped where that is missing.</summary>
sealed class ProgramTheoryAttribute : TheoryAttribute
{
    public ProgramTheoryAttribute(string program)
    {
        var folders = Environment.GetEnvironmentVariable("PATH")?.Split(Path.PathSeparator) ?? [];
        if (!folders.Any(folder => File.Exists(Path.Join(folder, program)) || File.Exists(Path.Join(folder, $"{program}.exe"))))
            Skip = $"There is no {program}.";
    }
}
