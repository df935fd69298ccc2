/*
 * Reads the manager's blend in each late update, mixes the two districts' authored values by its
 * progress, and hands the results to lighting, camera, sun and shooting stars. Ambiences cannot be
 * mixed this way, so they are switched on or off instead. No field remembers the last frame;
 * everything follows from the current blend.
 */
namespace Quarn.Navigation;

/// <summary>Blends light, night sky, sound and camera from one district to the next while the map scrolls.</summary>
public sealed class GlobeMapDistrictVariableLerper : Component, ILateUpdate
{
    [Authored] public GlobeMapDistrictManager DistrictManager = null!;
    [Authored] public MapAnimationManager AnimationManager = null!;
    [Authored] public GlobeMapCamera Camera = null!;
    [Authored] public SceneLighting Lighting = null!;
    [Authored] public Sun SunInScene = null!;
    [Authored] public ParticleSystem ShootingStars = null!;

    const float NeighborIsHeardFrom = 0.01f;

    public void LateUpdate(float dt)
    {
        var blend = DistrictManager.Blend;
        // During an arrival the scroll position no longer counts: a progress of 1 makes each mixed
        // value that of the arriving district.
        if (AnimationManager.RunningAnimation is { } arrival) blend = new(blend.Center, arrival.District, 1f);
        Lighting.EnableLightColorOverrides(
            blend.Of(static district => district.SceneLightingMin), blend.Of(static district => district.SceneLightingMax));
        Camera.SetPanAndZoom(
            blend.Of(static district => district.CameraPan), blend.Of(static district => district.CameraZoomOffset));
        BlendNightSky(blend);
        BlendAmbience(blend);
    }

    void BlendNightSky(DistrictBlend blend)
    {
        SunInScene.SetStarAlphaModAndApply(blend.Of(static district => district.StarfieldAlphaMod));
        SunInScene.SetAuroraAlphaModAndApply(blend.Of(static district => district.AuroraAlphaMod));
        ShootingStars.Emission.PerSecond = blend.Of(static district => district.ShootingStarChance);
    }

    void BlendAmbience(DistrictBlend blend)
    {
        // A district that TakeOut has removed is not in this list, so its ambience is left as it
        // is.
        var districts = DistrictManager.Districts;
        // Progress is measured in district widths, so with a width of 41.2 the neighbour is heard
        // from 0.412 units off the middle.
        var heardNeighbor = blend.Progress >= NeighborIsHeardFrom ? blend.Neighbor : null;
        for (var i = 0; i < districts.Count; i++)
        {
            var isHeard = districts[i] == blend.Center || districts[i] == heardNeighbor;
            // Acts only on a change, since restarting in each frame would keep the ambience at its
            // beginning.
            if (districts[i].Ambience is not { } ambience || ambience.IsActive == isHeard) continue;

            if (isHeard) ambience.Restart();
            else ambience.StopAllEffects();
        }
    }
}
