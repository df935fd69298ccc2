namespace Quarn.Substances;

/// <summary>Food that browns over heat, state by state, and never goes back.</summary>
public sealed class Cookable : VornComponent
{
    public enum CookStates { Raw, Bloody, Rare, Medium, WellCooked }

    [Authored] public bool Enabled;

    /// <summary>Seconds from one state to the next. Those of an unfinished state are lost when the heat stops.</summary>
    [Authored] public float CookedDelay = 2f;

    /// <summary>The tint of each state.</summary>
    [Authored]
    public Color[] ColorStages =
        [Tint(255, 255, 255), Tint(255, 250, 230), Tint(250, 230, 200), Tint(240, 215, 160), Tint(215, 190, 120)];

    Routine? cooking;

    [Reported] public CookStates CurCookState { get; set; }

    /// <summary>Set by whatever heats the food: a hob, a pot or a fire.</summary>
    public bool IsCooking
    {
        get;
        set
        {
            field = value && Enabled;
            if (field) KeepCooking();
            else cooking?.Stop();
            if (Owner is Item { Combine.Stack: { } stack })
                foreach (var slice in stack.Slices) slice.CookableComponent.IsCooking = field;
        }
    }

    public void Enable()
    {
        if (!Enabled) return;

        ((Item)Owner).OnGrabbed += StopCooking;
        if (IsCooking) KeepCooking();
    }

    public void Start()
    {
        if (Enabled && CurCookState != CookStates.Raw) SetCookState(CurCookState);
    }

    public void Disable()
    {
        if (Enabled) ((Item)Owner).OnGrabbed -= StopCooking;
    }

    public void OnMove()
    {
        if (Enabled) CookingArea.OnItemMoved((Item)Owner);
    }

    public void SetCookState(CookStates state)
    {
        CurCookState = (CookStates)Math.Clamp((int)state, 0, (int)CookStates.WellCooked);
        ApplyColor();
    }

    /// <summary>Tints the food's own drawings, but not its shadow or the things that lie on it.</summary>
    public void ApplyColor()
    {
        if (!Enabled) return;

        foreach (var drawing in (((Item)Owner).ScaleComponent.ScaleTransform ?? Node).GetAllInChildren<SvgMeshInterface>(true))
            if (drawing.Node.GetInParents<Item>() == Owner) drawing.SetColor(ColorStages[(int)CurCookState]);
    }

    static Color Tint(int red, int green, int blue) => new(red / 255f, green / 255f, blue / 255f, 1f);

    void StopCooking() => IsCooking = false;

    void KeepCooking()
    {
        if (cooking is not { IsRunning: true } && Owner.IsLive) cooking = Owner.Run(Cook());
    }

    IEnumerator<Wait> Cook()
    {
        while (CurCookState < CookStates.WellCooked)
        {
            yield return Wait.Seconds(CookedDelay);
            SetCookState(CurCookState + 1);
        }
    }
}

public readonly record struct SerializableCookable(Cookable.CookStates CurCookState)
{
    public static SerializableCookable Of(Cookable food) => new(food.CurCookState);

    public SerializableCookable Exchange(SaveData file) => new(file.Enum(CurCookState));

    public void Load(Cookable food) => food.CurCookState = CurCookState;
}
