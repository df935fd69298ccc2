namespace Quarn.Objects;

/// <summary>What a button of the map's screen does when it is tapped. Its view looks after the fingers.</summary>
public abstract class BaseButton : ComponentContainer, IVornButtonListener
{
    [Authored] public SoundClip? OverrideTapAudio;

    public void ButtonTapped(VornButton button)
    {
        if (LoadingManager.LockGuiInteractions) return;

        Node.Get<ClipAnimation>()?.Play();
        AudioManager.Play(OverrideTapAudio ?? ResourcePackageMap.Instance?.GUIButtonBack);
        Action();
    }

    protected abstract void Action();

    protected override void Created()
    {
        base.Created();
        DepthSorting.ForceToFront = true;
        Node.Need<VornButton>().AddListener(this);
    }
}
