namespace Quarn.Substances;

/// <summary>Food that browns over heat. So far it only feels the heat and keeps its state.</summary>
public sealed class Cookable : VornComponent
{
    public enum CookStates { Raw, Bloody, Rare, Medium, WellCooked }

    [Authored] public bool Enabled;
    [Authored] public CookStates CurCookState;

    /// <summary>Seconds from one state to the next.</summary>
    [Authored] public float CookedDelay = 2f;

    /// <summary>The tint of each state.</summary>
    [Authored] public Color[] ColorStages =
        [Tint(255, 255, 255), Tint(255, 250, 230), Tint(250, 230, 200), Tint(240, 215, 160), Tint(215, 190, 120)];

    public bool IsCooking { get; set; }

    static Color Tint(int red, int green, int blue) => new(red / 255f, green / 255f, blue / 255f, 1f);

    public void Start() { }

    public void Enable() { }

    public void Disable() { }

    public void OnMove() { }
}

public readonly record struct SerializableCookable(Cookable.CookStates CurCookState)
{
    public static SerializableCookable Of(Cookable food) => new(food.CurCookState);

    public static SerializableCookable Read(SaveDataReader reader) => new((Cookable.CookStates)reader.ReadInt());

    public void Write(SaveDataWriter writer) => writer.WriteInt((int)CurCookState);

    public void Load(Cookable food) => food.CurCookState = CurCookState;
}
