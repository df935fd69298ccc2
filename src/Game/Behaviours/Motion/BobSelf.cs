namespace Quarn.Behaviours;

/// <summary>Lets a node hover, on top of whatever else moves it.</summary>
public sealed class BobSelf : Component, ILateUpdate
{
    [Authored] public bool BobX;
    [Authored] public bool BobY = true;

    /// <summary>How far it goes to either side.</summary>
    [Authored] public float BobHeight = 1f;

    /// <summary>Radians a second.</summary>
    [Authored] public float BobSpeed = 1f;

    /// <summary>If set, the node bobs only while this item is switched on, and halts where it is.</summary>
    [Authored] public Item? MyItem;

    /// <summary>The node that bobs; by default this one.</summary>
    [Authored] public Node? OverrideBobTransform;

    [Authored] public bool ShouldBob = true;

    Vector2 offset;

    public void LateUpdate(float dt)
    {
        if (!ShouldBob || MyItem is { Tappable.IsOn: false }) return;

        var wave = MathF.Sin(Game.Time.Now * BobSpeed) * BobHeight;
        SetOffset(new(BobX ? wave : offset.X, BobY ? wave : offset.Y));
    }

    protected override void TurnedOff() => SetOffset(Vector2.Zero);

    void SetOffset(Vector2 next)
    {
        (OverrideBobTransform ?? Node).LocalXY += next - offset;
        offset = next;
    }
}
