namespace Quarn.Attachment;

/// <summary>The live targets of all kinds, and the choice among those that want the same thing.</summary>
public static class AttachTargets
{
    const float ClearlyNearer = 0.1f;

    static List<IAttachTarget> Live => Game.State<List<IAttachTarget>>();

    public static void Add(IAttachTarget target) => Live.Add(target);

    public static void Remove(IAttachTarget target) => Live.Remove(target);

    /// <summary>
    /// Mouths come first, then cash registers, then all targets that hold a thing. Bins get what no other target wants.
    /// </summary>
    public static IAttachTarget? Choose(AttachableComponent thing) =>
        Frontmost(thing, TargetKind.Mouth, TargetKind.Mouth)
        ?? Frontmost(thing, TargetKind.CashRegister, TargetKind.CashRegister)
        ?? Frontmost(thing, TargetKind.Mask, TargetKind.Wrapping)
        ?? Frontmost(thing, TargetKind.Bin, TargetKind.Bin);

    static IAttachTarget? Frontmost(AttachableComponent thing, TargetKind firstKind, TargetKind lastKind)
    {
        IAttachTarget? front = null;
        foreach (var target in Live)
        {
            if (target.Kind < firstKind || target.Kind > lastKind) continue;
            if (!MayTake(target, thing) || !target.Wants(thing)) continue;
            if (front is null || WinsOver(target, front, thing)) front = target;
        }
        return front;
    }

    static bool MayTake(IAttachTarget target, AttachableComponent thing) =>
        !target.Node.IsWithin(thing.Node) && !Immersion.IsOnTheBottom(target.Node);

    static bool WinsOver(IAttachTarget later, IAttachTarget earlier, AttachableComponent thing)
    {
        var lead = (earlier.Middle - thing.GripPoint)?.Length() - (later.Middle - thing.GripPoint)?.Length();
        if (lead is < -ClearlyNearer or > ClearlyNearer) return lead > 0f;

        return later.Node.Z == earlier.Node.Z ? later.Kind >= earlier.Kind : later.Node.Z < earlier.Node.Z;
    }
}
