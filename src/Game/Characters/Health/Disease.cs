/*
 * Ties a health state to a skin colour, a particle template and two body parts. Of chooses these
 * by id, and SpawnParticles then hangs the effect on one part and moves it to the other. To end
 * it, StopParticles lets the effect run out, which HasLivingParticles reports, while
 * RemoveParticles destroys its node.
 */
using static Quarn.Characters.BodyParts;
using static Quarn.Characters.HealthState;

namespace Quarn.Characters;

/// <summary>One disease that somebody has, with its particles.</summary>
/// <param name="bodyPartParent">The part that carries the particles.</param>
/// <param name="bodyPartPosition">The part at which they appear.</param>
sealed class Disease(
    HealthState id, Color? skinColor, Template? particleTemplate, BodyParts bodyPartParent, BodyParts bodyPartPosition)
{
    /// <summary>
    /// Stays set after RemoveParticles, so readers go through OrNull, and this instance does not
    /// spawn a second time.
    /// </summary>
    Node? particleRoot;

    public HealthState ID => id;

    public Color SkinColor => skinColor ?? Color.Clear;

    public bool VibrateHead { get; private init; }

    /// <summary>It is cured, and only waits for its particles to die out.</summary>
    public bool MarkedForRemoval { get; set; }

    public bool HasLivingParticles => Particles?.IsAlive() == true;

    ParticleSystem? Particles => particleRoot.OrNull()?.Get<ParticleSystem>();

    public static Disease Of(HealthState id)
    {
        // Either source may be missing: the disease then has a clear skin colour or no particles,
        // but still exists.
        var colors = HealthManager.Instance;
        var effects = ResourcePackageGeneral.Instance;
        return id switch
        {
            Disease1 => new(id, colors?.SkinColor_Disease1, effects?.Pfx_Disease1, HeadPivot, Face),
            Disease2 => new(id, colors?.SkinColor_Disease2, effects?.Pfx_Disease2, HeadPivot, Face),
            Disease3 => new(id, colors?.SkinColor_Disease3, effects?.Pfx_Disease3, HeadPivot, Nose),
            Disease4 =>
                new(id, colors?.SkinColor_Disease4, effects?.Pfx_Disease4, Body, BodyParts.Mouth) { VibrateHead = true },
            Disease5 => new(id, colors?.SkinColor_Disease5, effects?.Pfx_Disease5, HeadPivot, BodyParts.Mouth),
            Disease6 => new(id, colors?.SkinColor_Disease6, effects?.Pfx_Disease6, BackClothes, Butt),
            Disease7 => new(id, colors?.SkinColor_Disease7, effects?.Pfx_Disease7, HeadPivot, Face),
            _ => throw new ArgumentOutOfRangeException(nameof(id), $"{id} is no disease."),
        };
    }

    /// <summary>Shows the particles, unless they are there already.</summary>
    public void SpawnParticles(BodyPartsCache body, float size)
    {
        if (particleRoot is not null) return;

        particleRoot = Makeover.Show(particleTemplate, body.GetBodyPart(bodyPartParent));
        // The field is still null here, so a later call tries again.
        if (particleRoot is null) return;

        // Disease3, for example, appears at the nose but hangs on the head pivot, and so follows
        // the head.
        particleRoot.Position2D = body.GetBodyPart(bodyPartPosition).Position2D;
        particleRoot.LocalScaleXY = new(size);
        // Scales each particle's birth size as well as the node: 0.5 halves both. Since this
        // multiplies, it must run only once per spawn, which the first check ensures.
        foreach (var system in particleRoot.GetAllInChildren<ParticleSystem>()) system.Birth.Size *= size;
        particleRoot.Get<ComponentContainer>()?.Restack();
    }

    public void StopParticles() => Particles?.Stop();

    public void RemoveParticles() => particleRoot.OrNull()?.Destroy();
}
