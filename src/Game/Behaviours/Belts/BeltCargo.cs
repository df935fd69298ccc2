namespace Quarn.Behaviours;

/// <summary>The things on a <see cref="ConveyorBelt"/>: takes them on, carries them, and hands them along its sections.</summary>
sealed class BeltCargo(ConveyorBelt belt)
{
    readonly List<Rider> riders = [];

    BeltSection[] Sections => belt.Sections;

    /// <summary>Takes on a thing that was attached to one of the belt's surfaces.</summary>
    public void Admit(ComponentContainer attached)
    {
        if (attached is not PlaysetObject { Holder: WorldSurface surface } thing) return;

        foreach (var rider in riders)
            if (rider.Thing == thing && rider.IsAboard) return; // It was only handed over.

        var section = 0;
        while (section < Sections.Length && Sections[section].SectionSurface != surface) section++;
        if (section < Sections.Length) riders.Add(new(thing, surface, section));
    }

    /// <summary>Forgets things that were taken off or are gone.</summary>
    public void DropWhatHasLeft() => riders.RemoveAll(static rider => !rider.IsAboard);

    /// <param name="tolerance">How near to a section's end a thing is handed over.</param>
    public void Carry(bool forward, float step, float tolerance)
    {
        for (var i = riders.Count - 1; i >= 0; i--)
        {
            var rider = riders[i];
            if (rider.Thing.IsInTheAir) continue; // It rides once its bounce has ended.
            if (IsBehindAnother(rider, forward)) continue;

            if (Sections[rider.Section].HasArrived(rider.Foot, forward, tolerance)) HandOver(rider, forward);
            rider.Foot = Sections[rider.Section].Advance(rider.Foot, forward, step);
        }
    }

    /// <summary>Whether something rides just before the thing, which would stay hidden if both went on.</summary>
    bool IsBehindAnother(Rider rider, bool forward)
    {
        foreach (var other in riders)
            if (other != rider && other.Section == rider.Section && other.Thing.Footprint.Overlaps(rider.Thing.Footprint)
                && Sections[rider.Section].IsAhead(other.Thing.Footprint.Center, rider.Thing.Footprint.Center, forward))
                return true;
        return false;
    }

    void HandOver(Rider rider, bool forward)
    {
        var next = rider.Section + (forward ? 1 : -1);
        if (next < 0 || next == Sections.Length)
        {
            if ((forward ? belt.LoopStartTransform : belt.LoopEndTransform) is not { } loopPoint) return;

            rider.Foot = loopPoint.Position2D;
            next = forward ? 0 : Sections.Length - 1;
        }

        rider.Section = next;
        if (Sections[next].SectionSurface is not { } surface || surface == rider.Surface) return;

        rider.Surface = surface;
        rider.Thing.AttachTo(surface.Node);
    }

    sealed class Rider(PlaysetObject thing, WorldSurface surface, int section)
    {
        public PlaysetObject Thing => thing;

        public WorldSurface Surface { get; set; } = surface;

        public int Section { get; set; } = section;

        public bool IsAboard => thing.Exists() && thing.Holder == Surface;

        /// <summary>The point of the thing that lies on the belt's line.</summary>
        public Vector2 Foot
        {
            get
            {
                var ground = thing.WorldCollisionDetector.GroundCollisionBox;
                return thing.Node.Position2D with { Y = ground?.WorldRect.Min.Y ?? thing.Node.Y };
            }
            set => thing.Node.Position2D += value - Foot;
        }
    }
}
