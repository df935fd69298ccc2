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

    CollisionArea? Spout => (item.ScaleComponent.Mirrored ? holder.PouringAreaMirrored : null) ?? holder.PouringArea;

    bool HasSomethingToGive => holder.Filled && !holder.LiquidComponent.IsReacting;

    bool IsFullyTilted => tilt.HasReached(holder.FillAngle);

    public void OnHold()
    {
        if (FillFromTap()) return;

        var touchesNewMouth = mouth.Follow(FindMouth());
        var touchesNewTarget = target.Follow(FindTarget());
        if (touchesNewMouth || touchesNewTarget) tilt.TipTo(holder.FillAngle, TimeToPour);

        if (mouth.HasLasted && IsFullyTilted) LetDrink(mouth.Other!);
        else if (target.HasLasted && IsFullyTilted) PourInto(target.Other!);
        else if (mouth.Other is null && target.Other is null) tilt.KeepUpright();
    }

    public void OnRelease()
    {
        mouth.Follow(null);
        target.Follow(null);
        tilt.Right(SecondsToRightOnRelease);
    }

    public void RightAtOnce() => tilt.RightAtOnce();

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
            if ((found is null || drinker == mouth.Other) && rim.Touches(drinker.MouthArea)) found = drinker;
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
        other.TakesLiquid
        && !other.Node.IsWithin(item.Node)
        && !SceneBlocker.DoesOverlapWithSceneBlockers(other.MouthDetectionArea!, other.Node.Z, other.Node);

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

        ShowDrops(other.MouthDetectionArea!.GetWorldCenter());
        holder.OnPouredOut();
    }

    /// <summary>Drops fly from the spout to the opening, wherever exactly the child holds the two.</summary>
    void ShowDrops(Vector2 opening)
    {
        if (LiquidManager.Instance?.PourParticles is not { } template) return;

        var spout = (holder.SpoutTransform ?? item.Node).Position;
        var drops = template.Instantiate(prepare: node => node.Position = spout).Need<ParticleSystem>();
        var flight = drops.Birth.Life.Y;
        var velocity = (opening - spout.XY) / flight + new Vector2(0f, drops.Flight.Gravity * flight / 2f);
        drops.Birth.Direction = float.RadiansToDegrees(MathF.Atan2(velocity.Y, velocity.X));
        drops.Birth.Speed = new(velocity.Length());
        drops.SetColor(holder.LiquidComponent.LiquidColor with { A = 1f });
    }

    /// <summary>What the spout touches, and since when.</summary>
    sealed class Contact<T> where T : class
    {
        float since;

        public T? Other { get; private set; }

        public bool HasLasted => Other is not null && Game.Time.Now - since >= TimeToPour;

        /// <returns>Whether it is another than before.</returns>
        public bool Follow(T? touched)
        {
            if (touched == Other) return false;

            Other = touched;
            since = Game.Time.Now;
            return touched is not null;
        }
    }
}
