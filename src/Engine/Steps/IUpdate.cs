namespace Quarn.Engine;

/// <summary>Called once a step while the component is live, before all updates.</summary>
public interface IFixedUpdate
{
    void FixedUpdate(float dt);
}

/// <summary>Called once a step while the component is live, before routines and tweens.</summary>
public interface IUpdate
{
    void Update(float dt);
}

/// <summary>Called once a step while the component is live, right after the tweens: for clips and particles.</summary>
interface IPlayback
{
    void Advance(float dt);
}

/// <summary>Called once a step while the component is live, after routines and tweens, so it wins over them.</summary>
public interface ILateUpdate
{
    void LateUpdate(float dt);
}
