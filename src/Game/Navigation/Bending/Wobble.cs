namespace Quarn.Navigation;

/// <summary>The spring that leaves the top of a house behind when the map moves, and swings out when it stops.</summary>
struct Wobble(float flexibility, float speed)
{
    const float MomentumPerMovement = -0.08f;
    const float MomentumRate = 14f;
    const float SpringRate = 7f;
    const float Stiffness = 0.5f;
    const float FarthestOffset = 0.18f;
    const float PokeSpeed = 0.03f;

    float momentum;
    float velocity;

    public float Offset { get; private set; }

    // Advances the spring twice a step, which its numbers are tuned for. Only the first round gets the map's movement.
    public void Follow(float movement, float dt)
    {
        Advance(movement, dt);
        Advance(0f, dt);
    }

    public void Poke() => velocity += PokeSpeed;

    void Advance(float movement, float dt)
    {
        var limit = FarthestOffset * flexibility;
        momentum = Maths.Lerp(momentum, movement * MomentumPerMovement, dt * MomentumRate * speed);
        Offset = Math.Clamp(Offset + (velocity + momentum) * speed, -limit, limit);
        velocity = Maths.Lerp(velocity, -Offset * Stiffness, dt * SpringRate * speed);
    }
}
