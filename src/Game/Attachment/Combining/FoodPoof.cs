namespace Quarn.Attachment;

/// <summary>The cloud and the sounds with which food turns into other food.</summary>
static class FoodPoof
{
    const float Height = 0.3f;

    static ResourcePackageGeneral? Package => ResourcePackageGeneral.Instance;

    public static void Plain(Item food) => Play(food, Package?.Sfx_Poof, Package?.Pfx_PoofOnce);

    /// <summary>A splat in the colours of a slice. Money is no food, and gets the plain cloud.</summary>
    public static void InColorsOf(Item slice)
    {
        if (slice.Trashable.Cashable)
        {
            Plain(slice);
            return;
        }

        var cloud = Play(slice, Package?.Sfx_Stain, Package?.Pfx_PoopyPoof);
        cloud?.SetColor(slice.Trashable.FoodSecondary);
        cloud?.SetColor(slice.Trashable.FoodPrimary, withChildren: false);
    }

    static ParticleSystem? Play(Item food, SoundClip? sound, Template? cloud)
    {
        AudioManager.Play(AudioParams.Create(sound, food.Node));
        AudioManager.Play(AudioParams.Create(Package?.Sfx_Sparkle, food.Node, delay: sound?.Length ?? 0f));
        return cloud?.BurstAt(food.Node.Position2D + new Vector2(0f, Height)).Get<ParticleSystem>();
    }
}
