namespace Quarn.Navigation;

/// <summary>A parade, and the remote key that switches it on.</summary>
public readonly record struct ParadeVariant([property: Authored] string Key, [property: Authored] Template Parade);

/// <summary>Starts the first parade whose remote key is on, or the last of the list if none is.</summary>
public sealed class ParadeChooser : Component, IChecksContent
{
    [Authored] public ParadeVariant[] Variants = [];

    [Reported] public string? ChosenKey { get; private set; }

    public void CheckContent(Action<string> complain)
    {
        if (Variants.Length == 0) complain("A ParadeChooser needs at least one variant.");
        var known = PlaysetPlugin.CurrentApp.Product.RemoteConfigs.Select(entry => entry.Key);
        foreach (var key in Variants.Select(variant => variant.Key).Except(known))
            complain($"\"{key}\" is not among the product's RemoteConfigs.");
    }

    protected override void Start()
    {
        var chosen = Variants.FirstOrDefault(IsOn, Variants[^1]);
        ChosenKey = chosen.Key;
        chosen.Parade.Instantiate(Node);
    }

    static bool IsOn(ParadeVariant variant) => RemoteConfigManager.Instance.TryGetValue(variant.Key, out bool isOn) && isOn;
}
