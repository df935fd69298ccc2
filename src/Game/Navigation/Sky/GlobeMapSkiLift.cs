namespace Quarn.Navigation;

/// <summary>A cable car that goes to and fro. At each end it is hidden while the station's animation shows it turning.</summary>
public sealed class GlobeMapSkiLift : Component, IUpdate
{
    public sealed class Station
    {
        [Authored] public Vector2 LocalPosition;

        /// <summary>The station's animation, shown only while the car turns here.</summary>
        [Authored] public MeshAnimator Animator = null!;

        /// <summary>How the car looks on its way from here.</summary>
        [Authored] public MeshAnimationAsset? OnLeaveAnimation;
    }

    [Authored] public Station StartStation = new();
    [Authored] public Station TargetStation = new();

    /// <summary>The share of the trip in one second.</summary>
    [Authored] public float Speed = 1f;

    MeshAnimator car = null!;
    Station from = null!;
    Station to = null!;
    float progress;

    public bool IsInStation => progress == 1f;

    public bool IsPaused { get; private set; }

    /// <summary>Halts the car, also while it turns in a station, or lets it go on.</summary>
    public void Pause(bool pause)
    {
        if (pause == IsPaused) return;

        IsPaused = pause;
        if (IsInStation) to.Animator.SpeedMultiplier = pause ? 0f : 1f;
    }

    protected override void Start()
    {
        car = Node.Need<MeshAnimator>();
        TargetStation.Animator.SvgMeshInterface.SetVisible(false);
        Leave(StartStation, TargetStation);
    }

    public void Update(float dt)
    {
        if (IsPaused) return;

        if (IsInStation)
        {
            if (!to.Animator.IsPlaying) Leave(to, from);
            return;
        }

        progress = MathF.Min(1f, progress + Speed * dt);
        Node.LocalXY = Vector2.Lerp(from.LocalPosition, to.LocalPosition, progress);
        if (IsInStation) Arrive();
    }

    void Leave(Station here, Station next)
    {
        from = here;
        to = next;
        progress = 0f;
        Node.LocalXY = here.LocalPosition;
        here.Animator.SvgMeshInterface.SetVisible(false);
        car.SvgMeshInterface.SetVisible(true);
        car.Play(here.OnLeaveAnimation);
    }

    void Arrive()
    {
        car.SvgMeshInterface.SetVisible(false);
        to.Animator.SvgMeshInterface.SetVisible(true);
        to.Animator.Play(frame: 0, speedMultiplier: 1f);
    }
}
