namespace Quarn.Substances;

/// <summary>The heat above an open fire: food that is held there cooks, and a filled pot boils.</summary>
public sealed class CookingArea : ComponentContainer, ILateUpdate
{
    /// <summary>An item is over the fire when its foot lies in this.</summary>
    [Authored] public CollisionArea? FoodDetectionArea;

    /// <summary>Rise from each food while it cooks.</summary>
    [Authored] public Template? CookParticles;

    [Authored] public PlaySoundLoop CookSound = new();
    [Authored] public PlaySoundLoop BoilSound = new();

    readonly List<(Item Item, Node? Smoke)> heated = [];

    /// <summary>Switched by the fire's tappable, which also saves it.</summary>
    [Reported] public bool IsLit { get; private set; }

    static List<CookingArea> AllCookingAreas => Game.State<List<CookingArea>>();

    /// <summary>Starts or stops the heat on an item, by where it is now.</summary>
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

    /// <summary>What also lies over another lit fire is handed over to that.</summary>
    public void TurnOn(bool on)
    {
        IsLit = on;
        if (on) return;

        ForgetGone();
        foreach (var (item, _) in heated.ToArray())
        {
            TryStopCookItem(item);
            OnItemMoved(item);
        }
    }

    public void LateUpdate(float dt)
    {
        ForgetGone();
        Sound(CookSound, heated.Exists(static entry => entry.Item.CookableComponent.Enabled));
        Sound(BoilSound, heated.Exists(static entry => entry.Item.LiquidHolder is { IsBoiling: true, Filled: true }));
    }

    public override void CheckContent(Action<string> complain)
    {
        base.CheckContent(complain);
        if (FoodDetectionArea is null) complain("A CookingArea needs a FoodDetectionArea.");
    }

    protected override void Created()
    {
        MyComponents.AddRange(CookSound, BoilSound);
        base.Created();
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
        ForgetGone();
        foreach (var (item, _) in heated.ToArray()) TryStopCookItem(item);
        CookSound.Stop();
        BoilSound.Stop();
    }

    static void Sound(PlaySoundLoop loop, bool isHeard)
    {
        if (isHeard && !loop.IsPlaying) loop.Play();
        else if (!isHeard && loop.IsPlaying) loop.Stop();
    }

    bool Heats(Item item) => IsLit && FoodDetectionArea!.Contains(item.Node.Position2D);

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

    // Food may be eaten while it sizzles.
    void ForgetGone() => heated.RemoveAll(static entry => !entry.Item.Exists());
}
