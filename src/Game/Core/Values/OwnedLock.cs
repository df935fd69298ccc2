namespace Quarn.Core;

/// <summary>A lock that stays shut while any of its owners wants it shut, so that none frees what another locked.</summary>
public sealed class OwnedLock
{
    List<object>? owners;

    public bool IsLocked => owners is { Count: > 0 };

    public bool IsLockedBy(object owner) => owners?.Contains(owner) ?? false;

    /// <summary>An owner counts once, however often it locks.</summary>
    public void Lock(object owner)
    {
        if (!IsLockedBy(owner)) (owners ??= []).Add(owner);
    }

    public void Unlock(object owner) => owners?.Remove(owner);

    public void Set(object owner, bool locked)
    {
        if (locked) Lock(owner);
        else Unlock(owner);
    }
}
