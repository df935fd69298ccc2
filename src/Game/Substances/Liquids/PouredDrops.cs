namespace Quarn.Substances;

/// <summary>The stream from one holder's spout into an opening, wherever exactly the child holds the two.</summary>
sealed class PouredDrops
{
    ParticleSystem? drops; // Kept for the next pour: a bottle that never runs dry pours again and again.
    Vector2 opening;

    public bool AreFlowing => drops.Exists() && drops.IsEmitting;

    public void Play(Vector3 spout, Vector2 into, Color color)
    {
        drops = drops.OrNull() ?? LiquidManager.Instance?.PourParticles?.Instantiate().Need<ParticleSystem>();
        if (drops is null) return;

        opening = into;
        Aim(drops, spout);
        drops.SetColor(color with { A = 1f });
        drops.Restart();
    }

    public void Follow(Vector3 spout)
    {
        if (AreFlowing) Aim(drops!, spout);
    }

    public void Destroy() => drops.OrNull()?.Node.Destroy();

    void Aim(ParticleSystem stream, Vector3 spout)
    {
        var flight = stream.Birth.Life.Y;
        var velocity = (opening - spout.XY) / flight + new Vector2(0f, stream.Flight.Gravity * flight / 2f);
        stream.Node.Position = spout;
        stream.Birth.Direction = float.RadiansToDegrees(MathF.Atan2(velocity.Y, velocity.X));
        stream.Birth.Speed = new(velocity.Length());
    }
}
