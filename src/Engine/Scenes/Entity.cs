using System.Diagnostics.CodeAnalysis;

namespace Quarn.Engine;

/// <summary>What nodes and components share: they can be destroyed while others still refer to them.</summary>
public abstract class Entity
{
    private protected Entity() { }

    /// <summary>Destruction was requested. The entity stays whole until the end of this step.</summary>
    public bool IsDoomed { get; internal set; }

    /// <summary>Destruction has begun: no hook can wake the entity or move it away any more.</summary>
    internal bool IsLeaving { get; set; }

    internal bool IsGone { get; set; }
}

public static class Existence
{
    /// <summary>The one test for "still there": neither null nor destroyed.</summary>
    public static bool Exists([NotNullWhen(true)] this Entity? entity) => entity is { IsGone: false };

    /// <summary>Turns a destroyed thing into null, for use with <c>?.</c> and <c>??</c>.</summary>
    public static T? OrNull<T>(this T? entity) where T : Entity => entity.Exists() ? entity : null;
}
