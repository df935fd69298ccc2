namespace Quarn.Locations;

/// <summary>One player's side of the <see cref="WaterShooter"/>: a gun, a face on a plate, and a balloon.</summary>
public sealed class WaterShooterLane
{
    public enum Animations { PlateTurn, NeutralToWin, NeutralToLose, WinToNeutral, LoseToNeutral }

    const float SwellSeconds = 0.5f;
    const float SwellRate = 5f, RegrowRate = 4f;

    /// <summary>Its stateless tap sprays.</summary>
    [Authored] public EffectObject Button = null!;

    /// <summary>Played at each spray: the jet, the splash, and the water in the pipes.</summary>
    [Authored] public ParticleSystem[] Water = [];

    [Authored] public MeshAnimator Face = null!, Plate = null!;

    /// <summary>One for each of <see cref="Animations"/>.</summary>
    [Authored] public MeshAnimationAsset[] FaceAnimations = [];

    /// <summary>One frame for each step of swelling.</summary>
    [Authored] public MeshAnimator Balloon = null!;

    /// <summary>Its last frame shows nothing.</summary>
    [Authored] public MeshAnimator BalloonPop = null!;

    /// <summary>How much larger than each of the balloon's frames the next one is drawn.</summary>
    [Authored] public float[] ScaleSteps = [0.3f, 0.25f, 0.2f, 0.15f, 0.1f, 0.1f, 0.1f, 0.05f, 0.05f, 0.05f];

    float sinceSpray = SwellSeconds;
    int currentFrame;

    /// <summary>The sprays of this game, which is also the frame that the balloon swells towards.</summary>
    [Reported] public int Points { get; set; }

    float BalloonScale
    {
        get => Balloon.Node.LocalScale.X;
        set => Balloon.Node.LocalScale = new(value, value, 1f);
    }

    public void Spray()
    {
        Points++;
        sinceSpray = 0f;
        foreach (var water in Water) water.Play();
    }

    /// <returns>Whether the swelling after the last spray has ended in this step.</returns>
    public bool Swell(float dt)
    {
        var isSwelling = sinceSpray < SwellSeconds;
        if (isSwelling)
        {
            sinceSpray += dt;
            var step = ScaleSteps[currentFrame];
            if (currentFrame != Points)
                BalloonScale = Maths.Lerp(BalloonScale, 1f + step * (Points - currentFrame), dt * SwellRate);
            if (BalloonScale >= 1f + step)
            {
                ShowFrame(currentFrame + 1);
                BalloonScale = 1f;
            }
        }
        if (BalloonScale < 1f) BalloonScale = Maths.Lerp(BalloonScale, 1f, dt * RegrowRate);
        return isSwelling && sinceSpray >= SwellSeconds;
    }

    public void ShowLoadedPoints()
    {
        BalloonPop.Stop(BalloonPop.LastIndex);
        ShowFrame(Points);
    }

    public void Pop(bool silently)
    {
        Balloon.Node.Active = false;
        if (!silently) BalloonPop.Play(0, 1f);
    }

    /// <summary>Puts up a new balloon, which grows from nothing if the old one was used.</summary>
    public void Reset(Template? puff)
    {
        if (Points > 0)
        {
            BalloonScale = 0f;
            puff?.BurstAt(Balloon.Node.Position2D);
        }
        Points = 0;
        Balloon.Node.Active = true;
        Balloon.Node.Need<ComponentContainer>().Restack();
        ShowFrame(0);
    }

    public void TurnFace(Animations turn, bool silently = false)
    {
        var animation = FaceAnimations[(int)turn];
        if (silently)
        {
            Face.Hold(animation, animation.Frames.Count - 1);
            return;
        }

        Face.Play(animation);
        TurnPlate();
    }

    public void TurnPlate() => Plate.Play(FaceAnimations[(int)Animations.PlateTurn]);

    void ShowFrame(int frame)
    {
        currentFrame = Math.Min(frame, ScaleSteps.Length - 1);
        Balloon.Jump(currentFrame);
    }
}
