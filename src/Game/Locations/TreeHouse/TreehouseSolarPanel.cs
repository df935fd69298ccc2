namespace Quarn.Locations;

/// <summary>Runs its machine while the sun shines.</summary>
public sealed class TreehouseSolarPanel : Component, IUpdate
{
    [Authored] public MeshAnimator Animator = null!;

    /// <summary>Frame 1 says that there is power, frame 0 that there is none.</summary>
    [Authored] public MeshAnimator Light = null!;

    [Reported] public bool IsRunning => Animator.IsPlaying;

    public void Update(float dt)
    {
        if (Sun.IsDay == IsRunning) return;

        if (Sun.IsDay) Animator.Play();
        else Animator.Stop(0);
        Light.Jump(Sun.IsDay ? 1 : 0);
    }
}
