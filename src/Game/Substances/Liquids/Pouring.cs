namespace Quarn.Substances;

/// <summary>What a carried holder does: it fills under taps, and tilts to let a mouth drink or to fill another holder.</summary>
sealed class Pouring(LiquidContainer holder, Item item)
{
    const float TimeToPour = 0.75f;
    const float TimeBetweenFills = 1.5f;
    const float SecondsToRightOnRelease = 0.7f;

    readonly Contact<IDrinker> mouth = new();
    readonly Contact<LiquidContainer> target = new();
    readonly Tilt tilt = new(item);
    readonly PouredDrops drops = new();
    IDrinker? drinker;

    /// <summary>A full vessel is at somebody's lips. Nothing fills it there, or in the bath it would never be drunk.</summary>
    public bool IsAtMouth => drinker is not null;

    CollisionArea? Spout => (item.ScaleComponent.Mirrored ? holder.PouringAreaMirrored : null) ?? holder.PouringArea;

    Vector3 SpoutPosition => (holder.SpoutTransform ?? item.Node).Position;

    bool HasSomethingToGive => holder.Filled && !holder.LiquidComponent.IsReacting;

    // What has something in it stays upright, so only the time of contact counts.
    bool IsFullyTilted => item.RotationLocked || tilt.HasReached(holder.FillAngle);

    public void OnHold()
    {
        drops.Follow(SpoutPosition);
        drinker = FindMouth();
        if (FillFromTap()) return;

        var touchesNewMouth = mouth.Follow(holder.SecondsSinceFill < TimeBetweenFills ? null : drinker);
        var touchesNewTarget = target.Follow(drinker is null ? FindTarget() : null);
        if (touchesNewMouth || touchesNewTarget) tilt.TipTo(holder.FillAngle, TimeToPour);

        if (mouth.HasLasted && IsFullyTilted) LetDrink(mouth.Other!);
        else if (target.HasLasted && IsFullyTilted) PourInto(target.Other!);
        else if (mouth.Other is null && target.Other is null && !drops.AreFlowing) tilt.KeepUpright();
    }

    public void OnRelease()
    {
        drinker = null;
        mouth.Follow(null);
        target.Follow(null);
        tilt.Right(SecondsToRightOnRelease);
    }

    public void RightAtOnce() => tilt.RightAtOnce();

    public void OnDestroy() => drops.Destroy();

    static bool IsBehindDoor(CollisionArea area, Node owner) => SceneBlocker.DoesOverlapWithSceneBlockers(area, owner.Z, owner);

    bool FillFromTap()
    {
        if (!holder.TakesLiquid || holder.SecondsSinceFill < TimeBetweenFills) return false;

        foreach (var tap in LiquidSource.AllLiquidSources)
        {
            if (tap.DispensesIndependently || !tap.Reaches(holder)) continue;

            tap.TurnOn(temporarily: true);
            holder.AddLiquid(tap.LiquidComponent);
            return true;
        }
        return false;
    }

    /// <summary>The mouth that a child means, if any part of the vessel touches one: nobody minds the spout.</summary>
    IDrinker? FindMouth()
    {
        if (!holder.Drinkable || !HasSomethingToGive) return null;

        IDrinker? found = null;
        foreach (var other in IDrinker.All)
        {
            if (other.MouthArea is not { } lips || !item.Attachable.Touches(lips)) continue;
            if (lips.Node.IsWithin(item.Node) || IsBehindDoor(lips, lips.Node)) continue;
            if (other == drinker) return other;

            if (found?.MouthArea is not { } rival || IsMeantMore(lips, rival)) found = other;
        }
        return found;
    }

    bool IsMeantMore(CollisionArea lips, CollisionArea rival) =>
        AttachTargets.IsClearlyNearer(lips.GetWorldCenter(), rival.GetWorldCenter(), item.Attachable.GripPoint)
        ?? lips.Node.Z < rival.Node.Z;

    LiquidContainer? FindTarget()
    {
        if (!holder.CanFillOthers || !HasSomethingToGive || holder.SecondsSinceFill < TimeToPour) return null;
        if (Spout is not { } spout) return null;

        LiquidContainer? found = null;
        foreach (var other in LiquidContainer.LiquidContainers)
        {
            var isPreferred = found is null || other == target.Other;
            if (isPreferred && spout.Touches(other.MouthDetectionArea) && CanBeFilled(other)) found = other;
        }
        return found;
    }

    bool CanBeFilled(LiquidContainer other) =>
        other.TakesLiquid && !other.Node.IsWithin(item.Node) && !IsBehindDoor(other.MouthDetectionArea!, other.Node);

    void LetDrink(IDrinker lips)
    {
        lips.ReactToDrinking(holder.LiquidComponent);
        holder.OnPouredOut();
        mouth.Follow(null);
    }

    void PourInto(LiquidContainer other)
    {
        target.Follow(null);
        if (!other.AddLiquid(holder.LiquidComponent)) return;

        drops.Play(SpoutPosition, other.MouthDetectionArea!.GetWorldCenter(), holder.LiquidComponent.LiquidColor);
        holder.OnPouredOut();
    }

    /// <summary>What the spout touches, and since when.</summary>
    sealed class Contact<T> where T : class
    {
        float since;

        public T? Other { get; private set; }

        public bool HasLasted => Other is not null && Game.Time.Now - since >= TimeToPour;

        /// <returns>Whether the spout has begun to touch something new.</returns>
        public bool Follow(T? touched)
        {
            if (touched == Other) return false;

            Other = touched;
            since = Game.Time.Now;
            return touched is not null;
        }
    }
}
