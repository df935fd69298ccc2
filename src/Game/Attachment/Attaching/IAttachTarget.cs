namespace Quarn.Attachment;

/// <summary>What sort of thing a target is. Between targets at the same depth, the later kind wins.</summary>
/// <remarks>A slot swallows only what is made for it, as a till does money.</remarks>
public enum TargetKind { Mouth, Slot, Mask, Saddle, Hand, Hat, Hook, Container, Magnet, Disc, Wrapping, Bin }

/// <summary>Takes a thing that the child lets go of. While it is live, it is one of the <see cref="AttachTargets"/>.</summary>
public interface IAttachTarget
{
    Node Node { get; }

    TargetKind Kind { get; }

    /// <summary>Where a child aims at it. Of two targets that both say so, the one clearly nearer to the finger wins.</summary>
    Vector2? Middle => null;

    /// <summary>Whether the target would take the thing if it were released now.</summary>
    bool Wants(AttachableComponent thing);

    /// <summary>Whether people would hide the thing here. What is let go on them is not meant for what is behind.</summary>
    bool IsBehindPeople(AttachableComponent thing) => false;

    /// <summary>
    /// Attaches the thing to the target's node. A target that does something else, such as a bin, overrides this.
    /// </summary>
    void Take(AttachableComponent thing) => thing.Owner.AttachTo(Node);
}
