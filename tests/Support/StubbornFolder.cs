namespace Quarn.Tests;

/// <summary>Some of its files can be neither renamed nor replaced, as when they are marked as read-only on Windows.</summary>
public sealed class StubbornFolder(string location) : Folder(location)
{
    public HashSet<string> ReadOnly { get; } = [];

    public override void Move(string from, string to)
    {
        if (ReadOnly.Contains(from) || ReadOnly.Contains(to)) throw new UnauthorizedAccessException($"Access to {to} is denied.");

        base.Move(from, to);
    }
}
