namespace Quarn.Substances;

/// <summary>The heat above an open fire: food that is held there cooks, and a filled pot boils.</summary>
public sealed class CookingArea : ComponentContainer, ILateUpdate
{
    /// <summary>An item is over the fire when its foot lies in this area.</summary>
    [Authored] public CollisionArea? FoodDetectionArea;

    /// <summary>Rise from each food while it cooks.</summary>
    [Authored] public Template? CookParticles;

    [Authored] public PlaySoundLoop CookSound = new();
    [Authored] public PlaySoundLoop BoilSound = new();

    readonly List<(Item Item, Node? Smoke)> heated = [];
    bool isNewlyLit;

    /// <summary>Switched by the fire's tappable, which also saves the state.</summary>
    [Reported] public bool IsLit { get; private set; }

    static List<CookingArea> AllCookingAreas => Game.State<List<CookingArea>>();

    /// <summary>Starts or stops the heat on an item, by where the item is now.</summary>
    public static void OnItemMoved(Item item)
    {
        var hasNothingToHeat = !item.CookableComponent.Enabled && !item.LiquidHolder.Filled;
        CookingArea? below = null;
        foreach (var area in AllCookingAreas)
        {
            if (below is null && !hasNothingToHeat && area.Heats(item)) below = area;
            else area.TryStopCookItem(item);
        }
        below?.StartCookItem(item);
    }

    public void TurnOn(bool on)
    {
        IsLit = on;
        isNewlyLit = on;
        DropWhatHasLeft();
    }

    public void LateUpdate(float dt)
    {
        if (isNewlyLit && !IsLoading) HeatWhatLiesHere();
        DropWhatHasLeft();
        Sound(CookSound, heated.Exists(static entry => entry.Item.CookableComponent.Enabled));
        Sound(BoilSound, heated.Exists(static entry => entry.Item.LiquidHolder is { IsBoiling: true, Filled: true }));
    }

    public override void CheckContent(Action<string> complain)
    {
        base.CheckContent(complain);
        if (FoodDetectionArea is null) complain("A CookingArea needs a FoodDetectionArea.");
    }

    protected override void TurnedOn()
    {
        base.TurnedOn();
        AllCookingAreas.Add(this);
    }

    protected override void TurnedOff()
    {
        base.TurnedOff();
        AllCookingAreas.Remove(this);
        DropWhatHasLeft();
        CookSound.Stop();
        BoilSound.Stop();
    }

    static void Sound(PlaySoundLoop loop, bool isHeard)
    {
        if (isHeard && !loop.IsPlaying) loop.Play();
        else if (!isHeard && loop.IsPlaying) loop.Stop();
    }

    bool Heats(Item item) =>
        IsLit && IsLive && item.IsLive && FoodDetectionArea!.Contains(item.Node.Position2D) && !item.BringsAnimal;

    void HeatWhatLiesHere()
    {
        isNewlyLit = false;
        foreach (var item in Item.AllItemsInScene)
            if (Heats(item)) OnItemMoved(item);
    }

    // Food may be eaten, cut up or carried off on a plate while it sizzles. Another lit fire below it takes over.
    void DropWhatHasLeft()
    {
        heated.RemoveAll(static entry => !entry.Item.Exists());
        for (var i = heated.Count - 1; i >= 0; i--)
        {
            var item = heated[i].Item;
            if (Heats(item)) continue;

            TryStopCookItem(item);
            OnItemMoved(item);
        }
    }

    void StartCookItem(Item item)
    {
        if (IndexOf(item) >= 0) return;

        var isFood = item.CookableComponent.Enabled;
        heated.Add((item, isFood ? CookParticles?.Instantiate(item.Node) : null));
        if (isFood) item.CookableComponent.IsCooking = true;
        else item.LiquidHolder.Boil();
    }

    void TryStopCookItem(Item item)
    {
        var index = IndexOf(item);
        if (index < 0) return;

        heated[index].Smoke?.Destroy();
        heated.RemoveAt(index);
        item.CookableComponent.IsCooking = false;
        item.LiquidHolder.StopBoil();
    }

    int IndexOf(Item item)
    {
        var index = heated.Count - 1;
        while (index >= 0 && heated[index].Item != item) index--;
        return index;
    }
}
