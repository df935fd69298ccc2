/*
 * Builds up a plot's house in states that the manager steps through. PrepareAnimation hides the
 * house and sets up a scaffold with both sides invisible. UpdateAnimation counts down Delay, then
 * plays the scaffold's sides while the house scales up at frames set by the front one. Finish
 * destroys the scaffold and leaves the house shown at full scale, wherever the curves had got to.
 */
namespace Quarn.Navigation;

/// <summary>On a plot: a scaffold goes up, the plot's house grows inside it, and the scaffold is taken down again.</summary>
public sealed class MapLocationAnimation : MapAnimation
{
    public enum State { Idle = 0, Delay = 1, RunningAnimation = 2, Finished = 3 }

    LocationAnimationSettings settings = null!;
    Node house = null!;
    Node? scaffold;
    MeshAnimator front = null!;
    MeshAnimator back = null!;
    bool hasBackBegun;
    float secondsGrown;

    public State CurrentState { get; private set; }

    public float AudioVolume { get; set; } = 1f;

    public int Priority { get; set; } = 20;

    public bool CanPlay => Location is not null;

    public override float Progress => CurrentState == State.Finished ? 2f : 0f;

    /// <summary>
    /// Inactive ones are included because PrepareAnimation switches the house off, and it must
    /// still be found afterwards.
    /// </summary>
    MapLocation? Location => Node.GetInChildren<MapLocation>(includeInactive: true);

    public override void PrepareAnimation()
    {
        // Without a house this state stays, so Progress is 2 and the plot does not hold up its
        // group.
        CurrentState = State.Finished;
        if (Location is not { } location) return;

        settings = location.AppearSettings ?? Manager.BaseLocationAnimationSettings;
        house = location.Node;
        house.Active = false;
        scaffold = Manager.ScaffoldAnimationTemplate.Instantiate(Node);
        front = HiddenSide(scaffold, "Front");
        back = HiddenSide(scaffold, "Back");
        hasBackBegun = false;
        secondsGrown = 0f;
        CurrentState = State.Delay;
    }

    public override void UpdateAnimation(float dt)
    {
        if (CurrentState == State.Delay) CountDown(dt);
        else if (CurrentState == State.RunningAnimation) Build(dt);
    }

    public override void Finish()
    {
        // Null if there was no house to prepare or if Finish has already run, so a second call
        // does nothing.
        if (scaffold is null) return;

        house.Active = true;
        house.LocalScaleXY = Vector2.One;
        scaffold.Destroy();
        scaffold = null;
        base.Finish();
    }

    static MeshAnimator HiddenSide(Node scaffold, string name)
    {
        var side = scaffold.Find(name)!.Need<MeshAnimator>();
        side.SvgMeshInterface.SetVisible(false);
        return side;
    }

    static void Begin(MeshAnimator side, MeshAnimationAsset animation)
    {
        side.SvgMeshInterface.SetVisible(true);
        side.Play(animation);
    }

    void CountDown(float dt)
    {
        Delay -= dt;
        if (Delay >= 0f) return;

        CurrentState = State.RunningAnimation;
        Begin(front, settings.FrontAnimation);
        var sound = AudioParams.Create(settings.Audio, volume: AudioVolume);
        sound.Parameters.Priority = Priority;
        AudioManager.Play(sound, allowDuplicates: true);
    }

    void Build(float dt)
    {
        // At or past the frame, because one step may skip frames. The flag keeps the back from
        // starting over at each later step.
        if (!hasBackBegun && front.CurrentFrame >= settings.BackAnimationFrameDelay)
        {
            hasBackBegun = true;
            Begin(back, settings.BackAnimation);
        }

        if (front.CurrentFrame >= settings.BuildingScaleStartFrame)
        {
            secondsGrown += dt;
            // Scaled before it is switched on, so that the house is not seen at its old size
            // first.
            house.LocalScaleXY =
                new(settings.BuildingScaleX.Evaluate(secondsGrown), settings.BuildingScaleY.Evaluate(secondsGrown));
            house.Active = true;
        }

        if (!front.IsComplete || !back.IsComplete) return;

        // Only hidden here. It is destroyed in Finish, which the manager calls when the whole
        // group is done.
        scaffold!.Active = false;
        CurrentState = State.Finished;
    }
}
