namespace Quarn.Attachment;

/// <summary>The live targets of all kinds, and the choice among those that want the same thing.</summary>
public static class AttachTargets
{
    const float ClearlyNearer = 0.1f, MuchNearer = 0.3f;

    static List<IAttachTarget> Live => Game.State<List<IAttachTarget>>();

    public static void Add(IAttachTarget target) => Live.Add(target);

    public static void Remove(IAttachTarget target) => Live.Remove(target);

    /// <summary>
    /// Mouths come first, then slots, then all targets that hold a thing. Bins get what no other target wants.
    /// </summary>
    public static IAttachTarget? Choose(AttachableComponent thing)
    {
        if (Frontmost(thing, TargetKind.Mouth, TargetKind.Mouth) is { } mouth && !IsMeantForAHolder(thing, mouth.Node.Position2D))
            return mouth;

        return Frontmost(thing, TargetKind.Slot, TargetKind.Slot)
            ?? HolderFor(thing)
            ?? Frontmost(thing, TargetKind.Bin, TargetKind.Bin);
    }

    /// <summary>
    /// Whether a hand, hook or box wants the thing, and is much nearer to the finger than the mouth or chest at this point.
    /// </summary>
    public static bool IsMeantForAHolder(AttachableComponent thing, Vector2 rival) =>
        thing.GripPoint is { } finger && HolderFor(thing)?.Middle is { } holder
        && Vector2.Distance(finger, holder) + MuchNearer < Vector2.Distance(finger, rival);

    /// <summary>Whether the finger is nearer to this spot than to a rival. Null while there is little between them.</summary>
    public static bool? IsClearlyNearer(Vector2? spot, Vector2? rival, Vector2? finger)
    {
        var lead = (rival - finger)?.Length() - (spot - finger)?.Length();
        return lead is < -ClearlyNearer or > ClearlyNearer ? lead > 0f : null;
    }

    static IAttachTarget? HolderFor(AttachableComponent thing) => Frontmost(thing, TargetKind.Mask, TargetKind.Wrapping);

    static IAttachTarget? Frontmost(AttachableComponent thing, TargetKind firstKind, TargetKind lastKind)
    {
        IAttachTarget? front = null;
        foreach (var target in Live)
        {
            if (target.Kind < firstKind || target.Kind > lastKind) continue;
            if (!MayTake(target, thing) || !target.Wants(thing) || target.IsBehindPeople(thing)) continue;
            if (front is null || WinsOver(target, front, thing)) front = target;
        }
        return front;
    }

    static bool MayTake(IAttachTarget target, AttachableComponent thing) =>
        !target.Node.IsWithin(thing.Node) && !Immersion.IsOnTheBottom(target.Node);

    static bool WinsOver(IAttachTarget later, IAttachTarget earlier, AttachableComponent thing)
    {
        if (IsClearlyNearer(later.Middle, earlier.Middle, thing.GripPoint) is { } isNearer) return isNearer;

        return later.Node.Z == earlier.Node.Z ? later.Kind >= earlier.Kind : later.Node.Z < earlier.Node.Z;
    }
}
