namespace Quarn.Objects;

/// <summary>The heat of a cooking surface: food on it cooks and drinks boil, also inside pans and pots.</summary>
sealed class Hob(WorldSurface surface, SurfaceEffects effects)
{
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

        PlaySoundLoop? sound = null;
        foreach (var item in ItemsIn(thing))
        {
            if (item.CookableComponent is { Enabled: true } food)
            {
                if (!food.IsCooking && surface.IsAllowedToAttach(item))
                {
                    if (surface.OnAttachedSound.Enabled && effects.ShouldPlaySound) sound ??= surface.OnAttachedSound;
                    effects.SpawnParticles(item);
                }
                food.IsCooking = true;
            }
            else if (item.LiquidHolder is { Enabled: true, IsBoiling: false } pot)
            {
                pot.IsBoiling = true;
                if (pot.Filled) sound ??= surface.OnLiquidHolderSound;
            }
        }
        sound?.Play();
    }

    public void TakeOff(ComponentContainer thing)
    {
        foreach (var item in ItemsIn(thing)) item.CookableComponent.IsCooking = item.LiquidHolder.IsBoiling = false;

        // All food shares one cloud of steam and one sizzle, which end with the last of it.
        var left = ItemsIn(surface);
        if (!left.Exists(item => item.LiquidHolder.IsBoiling)) surface.OnLiquidHolderSound.Stop();
        if (left.Exists(item => item.CookableComponent.IsCooking)) return;

        surface.OnAttachedSound.Stop();
        effects.DestroyParticles();
    }

    static List<Item> ItemsIn(ComponentContainer thing) => thing.Node.GetAllInChildren<Item>();
}
