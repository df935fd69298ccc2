namespace Quarn.Ui;

/// <summary>Plays a clip again after each rest. Its owner updates it, for as long as it should ask for attention.</summary>
public sealed class RepeatedAnimation
{
    const float BlendSeconds = 0.1f;

    [Authored] public ClipAnimation? Animation;
    [Authored] public string AnimationName = "";
    [Authored] public float Delay;

    float timeSinceLastPlay;

    public bool IsAnimationValid => Animation.Exists() && Animation.Clips.ContainsKey(AnimationName);

    public void Update(float dt)
    {
        if (!IsAnimationValid || Animation!.IsPlaying) return;

        timeSinceLastPlay += dt;
        if (timeSinceLastPlay <= Delay || LoadingManager.IsLoadingScene) return;

        Animation.Play(AnimationName, BlendSeconds);
        timeSinceLastPlay = 0f;
    }
}
