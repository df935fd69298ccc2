namespace Quarn.Navigation;

/// <summary>A scaffold that goes up around an empty plot, lets a house grow inside it, and is taken down again.</summary>
/// <remarks>It is no routine, so that it waits while its district is parked and goes on afterwards.</remarks>
public sealed class MapLocationAnimation : Component, IUpdate
{
    [Authored] public MeshAnimator Front = null!;
    [Authored] public MeshAnimator Back = null!;
    [Authored] public SoundClip Audio = null!;

    /// <summary>The frame of the front animation at which the back one begins.</summary>
    [Authored] public int BackAnimationFrameDelay;

    /// <summary>The frame of the front animation at which the house begins to grow.</summary>
    [Authored] public int BuildingScaleStartFrame;

    /// <summary>The house's scale over the seconds since it began to grow. Both curves end at 1.</summary>
    [Authored] public Curve BuildingScaleX = new();

    [Authored] public Curve BuildingScaleY = new();

    Node house = null!;
    float secondsToWait;
    float secondsGrown;

    public bool IsFinished => Front.IsComplete && Back.IsComplete;

    internal void Prepare(Node building, float delay)
    {
        house = building;
        secondsToWait = delay;
        house.Active = false;
        Front.SvgMeshInterface.SetVisible(false);
        Back.SvgMeshInterface.SetVisible(false);
    }

    public void Update(float dt)
    {
        secondsToWait -= dt;
        if (secondsToWait > 0f) return;

        if (!HasBegun(Front))
        {
            Begin(Front);
            AudioManager.Play(AudioParams.Create(Audio), allowDuplicates: true);
        }

        if (!HasBegun(Back) && Front.CurrentFrame >= BackAnimationFrameDelay) Begin(Back);
        if (Front.CurrentFrame >= BuildingScaleStartFrame) Grow(dt);
        if (IsFinished) Finish();
    }

    static bool HasBegun(MeshAnimator side) => side.IsPlaying || side.IsComplete;

    static void Begin(MeshAnimator side)
    {
        side.SvgMeshInterface.SetVisible(true);
        side.Play(frame: 0, speedMultiplier: 1f);
    }

    void Grow(float dt)
    {
        secondsGrown += dt;
        house.LocalScaleXY = new(BuildingScaleX.Evaluate(secondsGrown), BuildingScaleY.Evaluate(secondsGrown));
        house.Active = true;
    }

    void Finish()
    {
        house.Active = true;
        house.LocalScaleXY = Vector2.One;
        Node.Destroy();
    }
}
