namespace Quarn.Core;

/// <summary>A part of a <see cref="ComponentContainer"/> that is authored as one of its fields, and woken by it.</summary>
public abstract class VornComponent
{
    /// <summary>The container that this is a part of; set by <see cref="Awake"/>.</summary>
    public ComponentContainer Owner { get; internal set; } = null!;

    /// <summary>The owner's node.</summary>
    public Node Node => Owner.Node;

    /// <summary>Parts of this part. Add them before calling the base's <see cref="Awake"/>, which wakes them in order.</summary>
    public List<VornComponent> SubComponents => field ??= [];

    public virtual void Awake(ComponentContainer owner)
    {
        Owner = owner;
        foreach (var part in SubComponents) part.Awake(owner);
    }
}
