/*
 * Goes through the scene in four passes: items, liquid sources, other props with a toggle, and
 * last the spawners. Each pass asks again whether a thing is live.
 */
using Quarn.Locations;

namespace Quarn.Qa;

/// <summary>"Tap everything": switches every prop of the scene at once, by its toggle and not by a finger.</summary>
public static class PropSwitcher
{
    public static void TriggerTappables()
    {
        // Listed once, before the first tap, so that items which the passes bring into being are
        // not tapped or asked to spawn.
        var items = Item.AllItemsInScene.ToList();
        foreach (var item in Live(items)) Tap(item);

        foreach (var source in Live(Game.Scenes.FindAll<LiquidSource>()))
        {
            if (source.IsTurnedOn) source.TurnOff();
            else source.TurnOn();
        }

        foreach (var prop in Live(Game.Scenes.FindAll<ComponentContainer>()))
            if (ToggleOf(prop) is { IsEnabled: true } toggle) toggle.SwitchState();

        foreach (var item in Live(items).Where(item => item.SpawnerComponent.Enabled)) item.SpawnerComponent.SpawnObject();
    }

    // Asked one by one, because switching one thing may hide or destroy another.
    static IEnumerable<T> Live<T>(IEnumerable<T> things) where T : Component => things.ToList().Where(thing => thing.IsLive);

    static void Tap(Item item)
    {
        // Contents are taken out, made active and cast down before the container switches. The
        // copy keeps the loop apart from what Detach removes.
        foreach (var content in item.Tappable.ToggleContainer?.Contents.ToArray() ?? [])
        {
            content.Detach();
            content.Node.Active = true;
            content.BoxCastDown();
        }

        // At most one of the three reacts. A falling item skips its toggle but may still use one
        // of the other two.
        if (item.Tappable.IsEnabled && !item.Falling) item.Tappable.SwitchState();
        else if (item.StatelessTappable.IsEnabled) item.StatelessTappable.OnTap();
        else if (item.StepTappable.IsEnabled) item.StepTappable.OnTap();
    }

    /// <summary>
    /// Item comes first, so that no item, already tapped in the first pass, is switched back here.
    /// </summary>
    static TappableObject? ToggleOf(ComponentContainer prop) => prop switch
    {
        Item => null,
        ISwitchable switchable => switchable.Toggle,
        CropGrower grower => grower.Tappable,
        DishWasher washer => washer.Tappable,
        _ => null,
    };
}
