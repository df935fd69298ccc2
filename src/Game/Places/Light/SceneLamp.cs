namespace Quarn.Places;

/// <summary>A fixed lamp: a tap switches its light. Master switches and puzzles find the lamps of a place by this kind.</summary>
public sealed class SceneLamp : EffectObject
{
    public override SerializableInternalCC ConstructSerializableObject() => new SerializableSceneLamp();

    public override void CheckContent(Action<string> complain)
    {
        base.CheckContent(complain);
        if (Node.Components.OfType<EffectObject>().Count() > 1)
            complain("A lamp's EffectObject is its SceneLamp: write SceneLamp to set its fields.");
        if (Mover.Enabled || StepTappable.Enabled)
            complain("A lamp remembers only whether it is on. Make what moves or steps an EffectObject with a LightComponent.");
    }
}
