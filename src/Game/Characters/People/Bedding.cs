namespace Quarn.Characters;

/// <summary>The blanket of a bed: flat while the bed is empty, humped over a sleeper. It sits on the mattress's node.</summary>
public sealed class Bedding : Component
{
    const int FlatFrame = 0, HumpedFrame = 1;

    [Authored] public MeshAnimator Blanket = null!;

    /// <summary>The surface on top of the blanket, which rises with it.</summary>
    [Authored] public Node? Cover;

    [Authored] public float HumpHeight;

    WorldSurface mattress = null!;
    float flatCoverY;

    protected override void Created() => (mattress, flatCoverY) = (Node.Need<WorldSurface>(), Cover?.LocalY ?? 0f);

    protected override void TurnedOn()
    {
        mattress.OnAttachPost += TuckIn;
        mattress.OnDetachPost += Smooth;
    }

    protected override void TurnedOff()
    {
        mattress.OnAttachPost -= TuckIn;
        mattress.OnDetachPost -= Smooth;
    }

    void TuckIn(ComponentContainer sleeper)
    {
        (sleeper as Character)?.Sleep.TuckIn(Blanket.Node);
        Show(isHumped: true);
    }

    void Smooth(ComponentContainer sleeper) => Show(isHumped: mattress.AttachedThings.Count > 0);

    void Show(bool isHumped)
    {
        Blanket.Jump(isHumped ? HumpedFrame : FlatFrame);
        Cover?.LocalY = flatCoverY + (isHumped ? HumpHeight : 0f);
        mattress.DepthSorting.CalculateBaseThickness();
    }
}
