/*
 * Gives each particle the mesh of one drawing, and reports content that would not draw or end as
 * it should.
 */
namespace Quarn.Presentation;

/// <summary>A particle system whose particles are a drawing, turning and growing around its pivot.</summary>
public sealed class SVGParticleSystemComponent : ParticleSystem, IChecksContent
{
    [Authored] public Drawing? Svg { get; set; }

    protected override Mesh? Shape => Svg?.GetMesh();

    public void CheckContent(Action<string> complain)
    {
        // Without a drawing the count is null, and null > 1 is false, so an empty Svg raises no
        // complaint here.
        if (Svg?.GetMesh().Submeshes.DistinctBy(submesh => submesh.Material.Texture).Count() > 1)
            complain($"Particles are drawn in one material, so \"{Svg}\" must have only flat colours, or only one gradient.");
        if (Node.Parent is null && PlaysWhenTurnedOn && !Emission.Loops && Node.Get<AutoKillParticleSystem>() is null)
            complain("An effect that plays once by itself needs an AutoKillParticleSystem, or its copies pile up.");
    }
}
