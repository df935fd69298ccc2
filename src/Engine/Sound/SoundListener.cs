namespace Quarn.Engine;

/// <summary>The player's ears: where they are in the world, and one volume over all that they hear.</summary>
public sealed class SoundListener(World world)
{
    // Silent until the first loading overlay lifts.
    public Mixer Mixer { get; } = new() { Volume = 0f };

    public float Volume { get; set => Mixer.Volume = (field = value) * HostVolume; }

    /// <summary>Multiplies <see cref="Volume"/>: the host's pages can fade the sound while the game fades it too.</summary>
    public float HostVolume { get; set => Mixer.Volume = Volume * (field = value); } = 1f;

    /// <summary>The main camera's position.</summary>
    public Vector2 Position => world.Stage.MainCamera?.Node.Position2D ?? default;
}
