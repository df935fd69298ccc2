namespace Quarn.Objects;

/// <summary>Makes a prop ignore touches while something hangs below any of the listed nodes.</summary>
public sealed class LockTouchparserWhenAnyHasChildren : Component, ILateUpdate
{
    [Authored] public TouchInputParser TouchParser = null!;
    [Authored] public List<Node> Transforms = [];

    public void LateUpdate(float dt) => TouchParser.SetTouchBusy(this, Transforms.Exists(static node => node.Children.Count > 0));

    protected override void TurnedOff() => TouchParser.SetTouchBusy(this, false);
}
