namespace Quarn.Creator;

/// <summary>A tap on the prop beside it leads from the studio into the creator.</summary>
public sealed class CreatorEntrance : Component
{
    [Authored] public string SceneName = "";

    protected override void Created() => Node.Need<EffectObject>().StatelessTappable.OnTapped += Enter;

    void Enter()
    {
        if (!LoadingManager.LockGuiInteractions) SceneExit.LeaveFor(SceneName);
    }
}
