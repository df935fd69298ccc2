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

    CollisionArea? Spout => (item.ScaleComponent.Mirrored ? holder.PouringAreaMirrored : null) ?? holder.PouringArea;

    Vector3 SpoutPosition => (holder.SpoutTransform ?? item.Node).Position;

    bool HasSomethingToGive => holder.Filled && !holder.LiquidComponent.IsReacting;

    bool IsFullyTilted => tilt.HasReached(holder.FillAngle);

    public void OnHold()
    {
        drops.Follow(SpoutPosition);
        if (FillFromTap()) return;

        var touchesNewMouth = mouth.Follow(FindMouth());
        var touchesNewTarget = target.Follow(FindTarget());
        if (touchesNewMouth || touchesNewTarget) tilt.TipTo(holder.FillAngle, TimeToPour);

        if (mouth.HasLasted && IsFullyTilted) LetDrink(mouth.Other!);
        else if (target.HasLasted && IsFullyTilted) PourInto(target.Other!);
        else if (mouth.Other is null && target.Other is null && !drops.AreFlowing) tilt.KeepUpright();
    }

    public void OnRelease()
    {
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

    IDrinker? FindMouth()
    {
        if (!holder.Drinkable || !HasSomethingToGive || holder.SecondsSinceFill < TimeBetweenFills) return null;
        if ((Spout ?? holder.MouthDetectionArea) is not { } rim) return null;

        IDrinker? found = null;
        foreach (var drinker in IDrinker.All)
        {
            var isPreferred = found is null || drinker == mouth.Other;
            if (isPreferred && drinker.MouthArea is { } lips && rim.Touches(lips) && !IsBehindDoor(lips, lips.Node))
                found = drinker;
        }
        return found;
    }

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

    void LetDrink(IDrinker drinker)
    {
        drinker.ReactToDrinking(holder.LiquidComponent);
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
