namespace Quarn.Attachment;

/// <summary>What sort of thing a target is. Between targets at the same depth, the later kind wins.</summary>
public enum TargetKind { Mouth, CashRegister, Mask, Saddle, Hand, Hat, Hook, Container, Magnet, Disc, Wrapping, Bin }

/// <summary>Takes a thing that the child lets go of. It lists itself in <see cref="AttachTargets"/> while it is live.</summary>
public interface IAttachTarget
{
    Node Node { get; }

    TargetKind Kind { get; }

    /// <summary>Whether it would take the thing, were the thing let go now.</summary>
    bool Wants(AttachableComponent thing);

    /// <summary>Makes the thing its child, unless the target does something else with it: a bin swallows it.</summary>
    void Take(AttachableComponent thing) => thing.Owner.DepthSorting.AttachToParentDepthSorter(Node);
}
