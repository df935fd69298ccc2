namespace Quarn.Objects;

/// <summary>Shows a piece of scenery when something is put here, and hides it when anything is taken away.</summary>
public sealed class ObjectTriggeringSurface : WorldSurface
{
    [Authored] public SceneObject? TriggerSceneObject;

    public override void AttachThing(ComponentContainer thing)
    {
        base.AttachThing(thing);
        Show(true);
    }

    public override void DetachThing(ComponentContainer thing)
    {
        base.DetachThing(thing);
        Show(false);
    }

    protected override void Created()
    {
        base.Created();
        Show(false);
    }

    void Show(bool shown) => TriggerSceneObject?.Node.Active = shown;
}
