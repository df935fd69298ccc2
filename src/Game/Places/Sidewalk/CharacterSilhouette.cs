namespace Quarn.Places;

/// <summary>A pale figure that stands in for somebody beyond the shown chunk.</summary>
public sealed class CharacterSilhouette : Component, IUpdate
{
    const float GlideRate = 5f;

    /// <summary>The local x that it glides to.</summary>
    public float SidewalkPosition { get; set; }

    /// <summary>Whom it stands in for; null while it is unused.</summary>
    public SerializableCharacter? Record { get; set; }

    public void Update(float dt) => Node.LocalX = Maths.Lerp(Node.LocalX, SidewalkPosition, dt * GlideRate);
}
