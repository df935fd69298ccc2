namespace Quarn.Objects;

/// <summary>Grows, shrinks and mirrors the part of a thing that is seen, while its areas stay as they are.</summary>
public sealed class Scale : VornComponent
{
    [Authored] public bool Enabled = true;
    [Authored] public bool OnlyMirroringEnabled;

    /// <summary>The child that carries the drawing.</summary>
    [Authored] public Node? ScaleTransform;

    [Authored] public bool Mirrored;

    Vector2 from, to;
    float elapsed, duration;

    public event Action<bool>? OnMirrored;

    public bool IsAnimating { get; private set; }

    public bool CanMirrorScaleX() => !Owner.HasTag(Tag.NoMirrorX);

    public void Start()
    {
        if (Enabled) Mirror(Mirrored);
        else ScaleTransform ??= Node;
    }

    public void Mirror(bool mirror)
    {
        if (ScaleTransform is null) return;

        Mirrored = mirror;
        SetLocalScale(Facing(ScaleTransform.LocalScale));
        OnMirrored?.Invoke(Mirrored);
    }

    /// <summary>
    /// Animates the size, replacing a running change. The signs of x are ignored, so the thing keeps its mirroring.
    /// </summary>
    public void ScaleVector(Vector3 from, Vector3 to, float time)
    {
        if (!Enabled || OnlyMirroringEnabled) return;

        (this.from, this.to) = (new(MathF.Abs(from.X), from.Y), new(MathF.Abs(to.X), to.Y));
        elapsed = 0f;
        duration = time;
        IsAnimating = true;
    }

    public void SetLocalScale(Vector3 newScale) => ScaleTransform?.LocalScale = newScale;

    public void Update(float dt)
    {
        if (!IsAnimating) return;

        elapsed += dt;
        IsAnimating = elapsed < duration && ScaleTransform is not null;
        if (ScaleTransform is null) Log.Error($"Scale component of {Node.Name} does not have a ScaleTransform!");
        SetLocalScale(Facing((IsAnimating ? Vector2.Lerp(from, to, elapsed / duration) : to).WithZ(1f)));
    }

    Vector3 Facing(Vector3 scale) => scale with { X = MathF.CopySign(scale.X, Mirrored && CanMirrorScaleX() ? -1f : 1f) };
}

public readonly record struct SerializableScale(bool Mirrored)
{
    public static SerializableScale Of(Scale scale) => new(scale.Mirrored);

    public SerializableScale Exchange(SaveData file) => new(file.Bool(Mirrored));

    public void Load(Scale scale)
    {
        if (scale.Enabled) scale.Mirror(Mirrored);
    }
}
