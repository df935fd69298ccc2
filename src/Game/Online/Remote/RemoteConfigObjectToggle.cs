namespace Quarn.Online;

/// <summary>Shows a node only on visits during which all of these remote keys are on.</summary>
public sealed class RemoteConfigObjectToggle : Component, IChecksContent
{
    /// <summary>Null means its own node.</summary>
    [Authored] public Node? ToggleObject;

    [Authored] public string[] BooleanKeys = [];

    public void CheckContent(Action<string> complain)
    {
        var known = PlaysetPlugin.CurrentApp.Product.RemoteConfigs.Select(entry => entry.Key).ToList();
        foreach (var key in BooleanKeys.Except(known))
            complain($"\"{key}\" is not among the product's RemoteConfigs.{Spelling.Suggest(key, known)}");
    }

    public bool ShouldEnable() => BooleanKeys.All(key => RemoteConfigManager.Instance.TryGetValue(key, out bool isOn) && isOn);

    public void Refresh() => (ToggleObject.OrNull() ?? Node).Active = ShouldEnable();

    // Again after the load, which leaves a prop active or not as it was saved. That may have turned this component off.
    protected override void Start()
    {
        OvraSerialization.Instance.OnLoadedAll += Refresh;
        Refresh();
    }

    protected override void Removed() => OvraSerialization.Instance.OnLoadedAll -= Refresh;
}
