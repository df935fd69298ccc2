namespace Quarn.Creator;

/// <summary>
/// A pill with a row of entries. Closed, all hide behind the first; it opens while one of its categories is chosen.
/// </summary>
public sealed class AvatarSubcategoryDrawerController : Component, IAvatarMenuEntry
{
    const float TweenTime = 0.5f;
    const float Closed = 0.001f;

    [Authored] public VornView Pill = null!;
    [Authored] public Renderer Background = null!;
    [Authored] public float Spacing = 0.08f;

    /// <summary>Around the entries while it is open.</summary>
    [Authored] public float Padding = 0.08f;

    /// <summary>For the pill behind a whole group.</summary>
    [Authored] public bool IsAlwaysOpen;

    List<IAvatarMenuEntry> entries = [];
    float openAmount;

    public AvatarMenuNode? MenuNode { get; private set; }

    public float Width
    {
        get
        {
            var open = 2f * Padding - Spacing;
            foreach (var entry in entries)
                if (IsOffered(entry)) open += entry.Width + Spacing;
            return float.Lerp(entries[0].Width, open, openAmount);
        }
    }

    public void Setup(AvatarMenuNode? node, Color color, List<IAvatarMenuEntry> held)
    {
        MenuNode = node;
        Background.Color = color;
        entries = held;
        openAmount = IsAlwaysOpen ? 1f : 0f;
    }

    public bool Holds(AvatarFeatureCategory category) => entries.Exists(entry => entry.Holds(category));

    public bool OnFeatureCategorySelected(AvatarFeatureCategory category, bool colorPicker)
    {
        var opens = IsAlwaysOpen || Holds(category);
        var beginsToOpen = opens && openAmount < Closed;
        foreach (var entry in entries) beginsToOpen |= entry.OnFeatureCategorySelected(category, colorPicker);
        this.Tween("open", () => openAmount, amount => openAmount = amount, opens ? 1f : 0f, TweenTime);
        return beginsToOpen;
    }

    public void Place(float left, bool isShown)
    {
        var width = Width;
        var padding = Padding * openAmount;
        Background.On = isShown && openAmount >= Closed;
        Pill.Size = Pill.Size with { X = MathF.Max(width, Pill.Size.Y) };
        Pill.SetUIPositionX(left + width / 2f);

        // From the right end, so that the entries come out from behind the first one by one.
        var right = left + width - padding;
        for (var i = entries.Count - 1; i >= 0; i--)
        {
            var entry = entries[i];
            var isOffered = IsOffered(entry);
            var x = i == 0 ? left + padding : MathF.Max(right - entry.Width, left + padding);
            entry.Place(x, isShown && isOffered && (i == 0 || openAmount >= Closed));
            if (isOffered) right -= entry.Width + Spacing;
        }
    }

    static bool IsOffered(IAvatarMenuEntry entry) => entry.MenuNode is not { AvailableForBabies: false }
        || AvatarInterfaceManager.Instance.Draft.FrontFeatureSet.Age != AgeSetting.Baby;
}
