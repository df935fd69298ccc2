using static Quarn.Characters.BodyParts;

namespace Quarn.Characters;

/// <summary>One disease that somebody has, with its particles.</summary>
/// <param name="bodyPartParent">The part that carries the particles.</param>
/// <param name="bodyPartPosition">The part at which they appear.</param>
sealed class Disease(Tag id, Color? skinColor, Template? particleTemplate, BodyParts bodyPartParent, BodyParts bodyPartPosition)
{
    Node? particleRoot;

    public Tag ID => id;

    public Color SkinColor => skinColor ?? Color.Clear;

    public bool VibrateHead { get; private init; }

    /// <summary>It is cured, and only waits for its particles to die out.</summary>
    public bool MarkedForRemoval { get; set; }

    public bool HasLivingParticles => Particles?.IsAlive() == true;

    ParticleSystem? Particles => particleRoot.OrNull()?.Get<ParticleSystem>();

    public static Disease Of(Tag tag)
    {
        var (colors, effects) = (HealthManager.Instance, ResourcePackageGeneral.Instance);
        return tag switch
        {
            Tag.Disease1 => new(tag, colors?.SkinColor_Disease1, effects?.Pfx_Disease1, HeadPivot, Face),
            Tag.Disease2 => new(tag, colors?.SkinColor_Disease2, effects?.Pfx_Disease2, HeadPivot, Face),
            Tag.Disease3 => new(tag, colors?.SkinColor_Disease3, effects?.Pfx_Disease3, HeadPivot, Nose),
            Tag.Disease4 =>
                new(tag, colors?.SkinColor_Disease4, effects?.Pfx_Disease4, Body, BodyParts.Mouth) { VibrateHead = true },
            Tag.Disease5 => new(tag, colors?.SkinColor_Disease5, effects?.Pfx_Disease5, HeadPivot, BodyParts.Mouth),
            Tag.Disease6 => new(tag, colors?.SkinColor_Disease6, effects?.Pfx_Disease6, BackClothes, Butt),
            Tag.Disease7 => new(tag, colors?.SkinColor_Disease7, effects?.Pfx_Disease7, HeadPivot, Face),
            _ => throw new ArgumentOutOfRangeException(nameof(tag), $"{tag} is no disease."),
        };
    }

    /// <summary>Shows the particles, unless they are there already.</summary>
    public void SpawnParticles(BodyPartsCache body, float size)
    {
        if (particleRoot is not null) return;

        particleRoot = Makeover.Show(particleTemplate, body.GetBodyPart(bodyPartParent));
        if (particleRoot is null) return;

        particleRoot.Position2D = body.GetBodyPart(bodyPartPosition).Position2D;
        particleRoot.LocalScaleXY = new(size);
        foreach (var system in particleRoot.GetAllInChildren<ParticleSystem>()) system.Birth.Size *= size;
        particleRoot.Get<ComponentContainer>()?.DepthSorting.CalculateBaseThickness();
    }

    public void StopParticles() => Particles?.Stop();

    public void RemoveParticles() => particleRoot.OrNull()?.Destroy();
}
