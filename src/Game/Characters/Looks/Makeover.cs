namespace Quarn.Characters;

/// <summary>The puffs and sounds that go with new clothes, hair and finery.</summary>
static class Makeover
{
    const float InFront = -3f;

    public static void PlayChangeSound(Node at) => Play(ResourcePackageGeneral.Instance?.Sfx_HairChange, at);

    public static void Play(SoundClip? clip, Node at)
    {
        if (clip is not null) AudioManager.Play(AudioParams.Create(clip, at));
    }

    /// <summary>Plays an effect before the node. It goes along with the node, but is not mirrored or turned with it.</summary>
    public static Node? Show(Template? effect, Node at, Color? color = null, Vector2 offset = default)
    {
        if (effect?.Instantiate(at) is not { } shown) return null;

        shown.LocalPosition = offset.WithZ(InFront);
        shown.Angle = 0f;
        if (color is { } tint) shown.Get<ParticleSystem>()?.SetColor(tint with { A = 1f });
        return shown;
    }
}
