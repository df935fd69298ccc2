namespace Quarn.Places;

/// <summary>Slides the cabin of an <see cref="Elevator"/> out of the picture to leave, and into it to arrive.</summary>
public sealed class CabinSlide : VornComponent
{
    [Authored] public bool ShouldMoveVertically;

    /// <summary>The nodes that slide. They rest at the local y 0.</summary>
    [Authored] public Node[] VerticalMoveTransforms = [];

    /// <summary>The local y below the picture, and the one above it.</summary>
    [Authored] public RangeFloat VerticalMoveRange = new(-12f, 12f);

    /// <summary>The share of a slide that passes in a second.</summary>
    [Authored] public float VerticalMoveSpeed = 0.4f;

    [Authored] public PlayRandomClip StartMovingUp = new(), StartMovingDown = new(), StopMovingUp = new(), StopMovingDown = new();

    float from, to;

    /// <summary>0 at the start of a slide, and 1 when it is over.</summary>
    public float Progress { get; private set; } = 1f;

    public bool IsMoving => Progress < 1f;

    public void Leave(bool isGoingUp)
    {
        if (isGoingUp) Begin(0f, VerticalMoveRange.Max, StartMovingUp);
        else Begin(0f, VerticalMoveRange.Min, StartMovingDown);
    }

    public void Arrive(bool isGoingUp)
    {
        if (isGoingUp) Begin(VerticalMoveRange.Min, 0f, StopMovingUp);
        else Begin(VerticalMoveRange.Max, 0f, StopMovingDown);
    }

    public void Rest()
    {
        if (ShouldMoveVertically) Put(0f);
    }

    public void Advance(float dt)
    {
        if (!IsMoving) return;

        Progress = MathF.Min(Progress + dt * VerticalMoveSpeed, 1f);
        Put(Maths.SmoothStep(from, to, Progress));
        if (!IsMoving) Owner.DepthSorting.Sort(); // The load has sorted it by where it stood then.
    }

    void Begin(float start, float end, PlayRandomClip sound)
    {
        if (!ShouldMoveVertically) return;

        (from, to) = (start, end);
        Progress = 0f;
        Put(from);
        sound.Play();
    }

    void Put(float y)
    {
        foreach (var node in VerticalMoveTransforms) node.LocalXY = node.LocalXY with { Y = y };
    }
}
