namespace Quarn.Locations;

/// <summary>Works its needle up and down for as long as it is switched on. Its toggle does the shaking and the sound.</summary>
public sealed class SewingMachine : EffectObject, IUpdate
{
    const float NeedleDown = -0.2f;
    const float NeedleUp = 0.1f;

    /// <summary>Its local y moves.</summary>
    [Authored] public Node Needle = null!;

    /// <summary>Seconds for one stroke, down or up.</summary>
    [Authored] public float NeedleMovementTime = 0.1f;

    (float From, float To) stroke = (0f, NeedleDown);
    float strokeTime;

    public override SerializableInternalCC ConstructSerializableObject() => new SerializableSewingMachine();

    public override void CheckContent(Action<string> complain)
    {
        base.CheckContent(complain);
        if (Needle is null) complain($"{Node.Name} is missing it's needle!");
    }

    public void Update(float dt)
    {
        if (!Tappable.IsOn)
        {
            strokeTime = 0f; // The needle stays where it is, and begins its stroke anew.
            return;
        }

        if (strokeTime > NeedleMovementTime)
        {
            strokeTime = 0f;
            stroke = stroke.To == NeedleDown ? (NeedleDown, NeedleUp) : (NeedleUp, NeedleDown);
        }
        strokeTime += dt;
        Needle.LocalXY = Needle.LocalXY with { Y = Maths.Lerp(stroke.From, stroke.To, strokeTime / NeedleMovementTime) };
    }
}
