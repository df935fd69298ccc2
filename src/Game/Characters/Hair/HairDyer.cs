namespace Quarn.Characters;

/// <summary>Makes an item a bottle of hair dye. It colours no hair yet.</summary>
public sealed class HairDyer : VornComponent
{
    [Authored] public bool Enabled;
    [Authored] public CollisionArea? HairDetectionArea;
    [Authored] public Color DyeColor;
    [Authored] public float TimeToDye;

    /// <summary>False for a bottle that washes dye out.</summary>
    [Authored] public bool IsActualDye = true;

    [Authored] public Template? OnChangeParticles;

    public void Start() { }

    public void OnHold() { }

    public void OnDestroy() { }
}
