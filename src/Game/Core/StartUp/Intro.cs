namespace Quarn.Core;

/// <summary>Starts the game up, lets the intro play until it ends or is touched, and goes on to the start screen.</summary>
public sealed class Intro : Component, IUpdate
{
    [Authored] public float Seconds = 2.5f;

    public void Update(float dt)
    {
        if (Game.Time.SinceSceneLoad < Seconds && World.Input.Touches.Count == 0) return;

        On = false;
        if (LoadingManager.LockGuiInteractions) return; // A transition to another scene has begun already.

        LoadingManager.TransitionToScene(
            PlaysetPlugin.StartScene ?? throw new ContentException("The settings \"product\" list no scene \"Start\"."));
    }

    protected override void Created()
    {
        GameManager.Instance.StartUp();
        Facade.OnApplicationStart();
        World.Listener.Volume = 1f; // The loading overlay usually brings the sound up, and there has been none yet.
    }

    protected override void Start()
    {
        if (AudioManager.AllowedToPlayMusic()) Node.Get<SoundSource>()?.Play();
    }
}
