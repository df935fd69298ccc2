namespace Quarn.Core;

/// <summary>A part of a <see cref="ComponentContainer"/>, which finds it in its authored fields and wakes it.</summary>
public abstract class VornComponent
{
    ComponentContainer? owner;

    /// <summary>The container that this is a part of; set by <see cref="Awake"/>.</summary>
    public ComponentContainer Owner
    {
        get => owner ?? throw new InvalidOperationException(
            $"This {GetType().Name} is used, but no container has woken it. Make it an authored field of a container, "
            + "or hand it to AddPart. A plain component plays a sound with PlayAt.");
        internal set => owner = value;
    }

    /// <summary>The owner's node.</summary>
    public Node Node => Owner.Node;

    protected bool IsAwake => owner is not null;

    /// <summary>The authored parts of this part.</summary>
    public VornComponent[] SubComponents { get; private set; } = [];

    public virtual void Awake(ComponentContainer owner)
    {
        Owner = owner;
        SubComponents = AuthoredParts<VornComponent>.Of(this);
        foreach (var part in SubComponents) part.Awake(owner);
    }
}
