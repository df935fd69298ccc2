namespace Quarn.Locations;

/// <summary>Tints a light along the frames of an animation: the first colour at the first frame, the last at the last.</summary>
public sealed class AnimationLightSyncer : Component, IUpdate, IChecksContent
{
    [Authored] public MeshAnimator Animator = null!;
    [Authored] public Color[] Colors = [];

    /// <summary>The light, if the node is neither an item nor a prop with one of its own.</summary>
    [Authored] public LightSource? OwnerLight;

    LightSource? Light => field ??= Node.Get<Item>()?.LightComponent ?? Node.Get<EffectObject>()?.LightComponent ?? OwnerLight;

    public void CheckContent(Action<string> complain)
    {
        if (Colors.Length < 2) complain("An AnimationLightSyncer needs at least two Colors.");
        if (Light is null) complain($"{Node.Name} has no light to tint. Give it a LightComponent or an OwnerLight.");
    }

    public void Update(float dt)
    {
        var color = ColorAt(Animator.LastIndex == 0 ? 0f : Animator.CurrentIndex / (float)Animator.LastIndex);
        Light!.LightColor = color;
        if (Light.RasterLight?.Get<Renderer>() is { } halo) halo.Color = color with { A = halo.Color.A };
    }

    Color ColorAt(float progress)
    {
        var position = progress * (Colors.Length - 1);
        var before = Math.Min((int)position, Colors.Length - 2);
        return Color.Lerp(Colors[before], Colors[before + 1], position - before);
    }
}
