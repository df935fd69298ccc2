namespace Quarn.Objects;

/// <summary>The heat of a cooking surface: food on it cooks, drinks boil, and pans and pots get hot.</summary>
sealed class Hob(WorldSurface surface, SurfaceEffects effects)
{
    // The cooking containers that are hot only because they stand here.
    readonly List<Container> heatedPots = [];

    public void Switch(bool on)
    {
        surface.CookingOn = on;
        foreach (var thing in surface.AttachedThings)
        {
            if (on) Cook(thing);
            else TakeOff(thing);
        }
    }

    public void Cook(ComponentContainer thing)
    {
        if (!surface.CookingOn) return;

        foreach (var item in ItemsIn(thing))
        {
            HeatPotsOf(item);
            if (item.CookableComponent.Enabled) Fry(item);
            else item.LiquidHolder.Boil();
        }
        SoundBoiling();
    }

    public void TakeOff(ComponentContainer thing)
    {
        foreach (var item in ItemsIn(thing))
        {
            foreach (var pot in item.MyContainers)
                if (heatedPots.Remove(pot)) pot.TurnOnCooking(false);
            item.CookableComponent.IsCooking = false;
            item.LiquidHolder.StopBoil();
        }
        SoundBoiling();

        // All food shares one cloud of steam and one sizzle, which end with the last of it.
        if (ItemsIn(surface).Exists(item => item.CookableComponent.IsCooking && !IsInHeatedPot(item))) return;

        surface.OnAttachedSound.Stop();
        effects.DestroyParticles();
    }

    static List<Item> ItemsIn(ComponentContainer thing) => thing.Node.GetAllInChildren<Item>();

    bool IsInHeatedPot(Item item) => item.Node.Parent?.Get<Container>() is { } pot && heatedPots.Contains(pot);

    // A hot pot sizzles by itself, also for food that is put in later.
    void HeatPotsOf(Item item)
    {
        foreach (var pot in item.MyContainers)
        {
            if (pot is not { IsCookingContainer: true, CookingOn: false }) continue;

            heatedPots.Add(pot);
            pot.TurnOnCooking(true);
        }
    }

    void Fry(Item food)
    {
        if (!food.CookableComponent.IsCooking && !IsInHeatedPot(food) && surface.IsAllowedToAttach(food))
        {
            if (effects.ShouldPlaySound && !surface.OnAttachedSound.IsPlaying) surface.OnAttachedSound.Play();
            effects.SpawnParticles(food);
        }
        food.CookableComponent.IsCooking = true;
    }

    void SoundBoiling()
    {
        var sound = surface.OnLiquidHolderSound;
        if (!ItemsIn(surface).Exists(item => item.LiquidHolder is { IsBoiling: true, Filled: true })) sound.Stop();
        else if (!sound.IsPlaying) sound.Play();
    }
}
