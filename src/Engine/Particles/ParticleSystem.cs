using System.Runtime.InteropServices;

namespace Quarn.Engine;

/// <summary>Gives birth to particles, flies them and draws them, all at its node's depth.</summary>
/// <remarks>"With children" also means the systems on the active nodes below it.</remarks>
public class ParticleSystem : Renderer, IPlayback
{
    static readonly Mesh Square = Mesh.Quad(Rect.Around(Vector2.Zero, Vector2.One), Material.SeeThrough);

    readonly List<Particle> particles = [];
    ParticleBatch? batch;
    Vector2? lastPlace; // Null before the first step, so that placing a new effect does not count as distance travelled.

    [Authored] public ParticleEmission Emission { get; set; } = new();

    [Authored] public ParticleBirth Birth { get; set; } = new();

    [Authored] public ParticleFlight Flight { get; set; } = new();

    [Authored] public int MaxParticles { get; set; } = 100;

    [Authored] public bool PlaysWhenTurnedOn { get; set; } = true;

    /// <summary>Living particles move along with the node; otherwise they stay behind in the world.</summary>
    [Authored] public bool FollowsNode { get; set; }

    /// <summary>Each particle is drawn mirrored. The node's scale mirrors only their paths.</summary>
    public bool MirrorsShape { get; set; }

    public override bool IsSolid => false;

    public bool IsPaused { get; private set; }

    public bool IsEmitting => Emission.IsRunning && !IsPaused;

    /// <summary>True from <see cref="Play"/> until the system is stopped, paused or has run out.</summary>
    public bool IsPlaying { get => field && !IsPaused && IsAlive(withChildren: false); private set; }

    public int Count => particles.Count;

    /// <summary>The living particles, oldest first. They may be changed.</summary>
    public Span<Particle> Particles => CollectionsMarshal.AsSpan(particles);

    /// <summary>The point of the world that the particles' positions count from.</summary>
    public Vector2 Origin => FollowsNode ? Node.Position2D : Vector2.Zero;

    /// <summary>What each particle looks like, in its first material; null means a square of size 1.</summary>
    protected virtual Mesh? Shape => null;

    ParticleBatch Batch
    {
        get
        {
            var shape = Shape ?? Square;
            if (batch?.Shape == shape) return batch;

            ReturnBatch();
            return batch = World.Stage.SpareBatches.Take(shape);
        }
    }

    /// <summary>Goes on after a pause; otherwise begins a new round, unless one is running.</summary>
    public void Play(bool withChildren = true) => Each(withChildren, static system => system.PlayAlone());

    /// <summary>Stops emitting; the living particles run out.</summary>
    public void Stop(bool withChildren = true) => Each(withChildren, static system => system.StopAlone());

    public void Pause(bool withChildren = true) => Each(withChildren, static system => system.IsPaused = true);

    public void Clear(bool withChildren = true) => Each(withChildren, static system => system.ClearAlone());

    public void Restart(bool withChildren = true)
    {
        Stop(withChildren);
        Clear(withChildren);
        Play(withChildren);
    }

    /// <summary>Tints the living particles and those to come.</summary>
    public void SetColor(Color color, bool withChildren = true) =>
        Each(withChildren, color, static (system, color) => system.Color = color);

    /// <summary>Runs ahead at once, so that smoke or rain is in full flow when it is first seen.</summary>
    public void Simulate(float seconds, bool withChildren = true) => Each(withChildren, seconds, static (system, seconds) =>
    {
        for (var left = seconds; left > 0f; left -= Clock.StepSeconds) system.Pass(MathF.Min(left, Clock.StepSeconds));
        system.Measure();
    });

    /// <summary>Whether any particle lives or is still to come.</summary>
    public bool IsAlive(bool withChildren = true) => withChildren ? AnyAlive(Node) : Emission.IsRunning || Count > 0;

    /// <summary>Emits this many particles now, whether the system plays or not.</summary>
    public void Emit(int count)
    {
        AddParticles(count);
        Measure();
    }

    protected internal override void TurnedOn()
    {
        base.TurnedOn();
        if (PlaysWhenTurnedOn) PlayAlone();
    }

    protected internal override void TurnedOff()
    {
        StopAlone();
        ClearAlone();
    }

    protected internal override void Removed()
    {
        base.Removed();
        ReturnBatch();
    }

    void IPlayback.Advance(float dt)
    {
        if (!IsAlive(withChildren: false)) return;

        if (!IsPaused) Pass(dt);
        Measure();
    }

    // Builds the triangles only now, when the node has stopped moving, so that unseen systems cost next to nothing.
    protected internal override void AboutToBeDrawn()
    {
        var toNode = FromOriginToNode();
        var shown = Math.Min(Count, Batch.MostCopies);
        Batch.Show(shown);
        for (var i = 0; i < shown; i++)
        {
            ref var particle = ref Particles[i];
            var place = Matrix3x2.CreateRotation(float.DegreesToRadians(particle.Angle)) * Flight.SizeOf(particle);
            if (MirrorsShape) place *= Matrix3x2.CreateScale(-1f, 1f);
            place.Translation = particle.Position;
            Batch.Place(i, place * toNode, Flight.ColorOf(particle));
        }

        Batch.Mesh.Changed();
        Measure();
    }

    void ReturnBatch()
    {
        if (batch is not null) World.Stage.SpareBatches.Return(batch);
        batch = null;
    }

    void PlayAlone()
    {
        var resumes = IsPaused && IsAlive(withChildren: false);
        IsPlaying = true;
        IsPaused = false;
        lastPlace = null;
        if (!resumes && !Emission.IsRunning) Emission.Begin();
    }

    void StopAlone()
    {
        IsPlaying = false;
        IsPaused = false;
        Emission.End();
    }

    void ClearAlone()
    {
        particles.Clear();
        Measure();
    }

    void Pass(float dt)
    {
        foreach (ref var particle in Particles) Flight.Move(ref particle, dt);
        particles.RemoveAll(static particle => particle.Age >= particle.Life);

        var travelled = Vector2.Distance(lastPlace ?? Node.Position2D, Node.Position2D);
        lastPlace = Node.Position2D;
        AddParticles(Emission.Advance(dt, travelled));
    }

    void AddParticles(int wanted)
    {
        var count = Math.Min(wanted, MaxParticles - Count);
        for (var i = 0; i < count; i++)
        {
            var particle = Birth.Make(Node, World.Random, (i, count));
            particle.Position += Node.Position2D - Origin;
            particles.Add(particle);
        }
    }

    void Measure()
    {
        Mesh = Count == 0 ? null : Batch.Mesh;
        if (Mesh is null) return;

        var box = Rect.Around(particles[0].Position, Vector2.Zero);
        foreach (ref var particle in Particles)
            box = box.Including(Rect.Around(particle.Position, new(2f * Batch.Reach * Flight.SizeOf(particle))));

        box = box.Transformed(FromOriginToNode());
        Mesh.Bounds = new(box.Min.WithZ(0f), box.Max.WithZ(0f));
    }

    // A node that is scaled to nothing shows nothing.
    Matrix3x2 FromOriginToNode() =>
        Matrix3x2.Invert(Node.ToWorld, out var toLocal) ? Matrix3x2.CreateTranslation(Origin) * toLocal : default;

    void Each(bool withChildren, Action<ParticleSystem> act) => Each(withChildren, act, static (system, act) => act(system));

    void Each<T>(bool withChildren, T argument, Action<ParticleSystem, T> act)
    {
        if (!this.Exists()) return;

        if (withChildren) EachFrom(Node, argument, act);
        else act(this, argument);
    }

    static void EachFrom<T>(Node node, T argument, Action<ParticleSystem, T> act)
    {
        foreach (var component in node.Components)
            if (component is ParticleSystem system) act(system, argument);

        foreach (var child in node.Children)
            if (child.Active) EachFrom(child, argument, act);
    }

    static bool AnyAlive(Node node)
    {
        foreach (var component in node.Components)
            if (component is ParticleSystem system && system.IsAlive(withChildren: false)) return true;

        foreach (var child in node.Children)
            if (child.Active && AnyAlive(child)) return true;
        return false;
    }
}
