/*
 * Turns touches into a handle position and reports the value read back from it. A touch goes
 * through MoveSlider, which converts its point to a value, and SetSliderValue, which places the
 * handle and raises OnValueChanged. The value is stored nowhere else, so moving the handle's node
 * directly changes SliderValue without raising the event.
 */
namespace Quarn.Behaviours;

/// <summary>A ride's speed lever. Its value, 0 to 1, is the place of its handle, which saves that itself.</summary>
public sealed class InputSlider : ComponentContainer
{
    public enum SliderDirection { None, Horizontal, Vertical }

    /// <summary>The length of the track, whose middle is the slider's pivot.</summary>
    [Authored] public float SliderLength = 1f;

    /// <summary>A child of the slider.</summary>
    [Authored] public EffectObject SliderHandle = null!;

    [Authored] public SliderDirection Direction = SliderDirection.Vertical;
    [Authored] public PlaySoundLoop OnMoveSound = new();

    TouchInputParser? touchParser;

    public event Action<float>? OnValueChanged;

    [Reported] public float SliderValue => Direction == SliderDirection.None ? 0f : ValueAt(SliderHandle.Node.LocalPosition.XY);

    Vector2 Axis => Direction switch
    {
        SliderDirection.Horizontal => Vector2.UnitX,
        SliderDirection.Vertical => Vector2.UnitY,
        _ => Vector2.Zero,
    };

    // A handle that slides sideways stays beside the finger, where it can be seen.
    Vector2 SliderSizeOffset =>
        Direction == SliderDirection.Horizontal && SliderHandle.Node.Get<CollisionArea>() is { } area
            ? new(area.GetWidth() / 2f, 0f)
            : Vector2.Zero;

    /// <summary>
    /// Also raises OnValueChanged when the value stays the same. With direction None the handle
    /// stays put and 0 is reported.
    /// </summary>
    public void SetSliderValue(float value)
    {
        var place = SliderHandle.Node.LocalPosition;
        // The distance still to go along the axis, which leaves the other coordinate alone. With a
        // length of 2, value 0.75 belongs at 0.5, so a handle at 0.2 moves by 0.3.
        var way = (Maths.Clamp01(value) - 0.5f) * SliderLength - Vector2.Dot(place.XY, Axis);
        SliderHandle.Node.LocalPosition = (place.XY + Axis * way).WithZ(place.Z);
        OnValueChanged?.Invoke(SliderValue);
    }

    protected override void Created()
    {
        base.Created();
        touchParser = Node.Get<TouchInputParser>();
    }

    protected override void TurnedOn()
    {
        base.TurnedOn();
        if (touchParser is null) return;

        touchParser.OnPick += MoveSlider;
        touchParser.OnHold += MoveSlider;
        touchParser.OnMove += MoveSlider;
        touchParser.OnRelease += OnReleased;
        touchParser.OnForceRelease += OnReleased;
    }

    protected override void TurnedOff()
    {
        base.TurnedOff();
        // Once the handlers are gone, no release could stop the loop.
        OnMoveSound.Stop();
        if (touchParser is null) return;

        touchParser.OnPick -= MoveSlider;
        touchParser.OnHold -= MoveSlider;
        touchParser.OnMove -= MoveSlider;
        touchParser.OnRelease -= OnReleased;
        touchParser.OnForceRelease -= OnReleased;
    }

    void MoveSlider(Touch touch, bool insideTouchArea)
    {
        if (!OnMoveSound.IsPlaying) OnMoveSound.Play();
        // A finger beyond the track's end leaves the handle at that end, because SetSliderValue
        // clamps.
        SetSliderValue(ValueAt(Node.PointToLocal(touchParser!.WorldPointOf(touch)) + SliderSizeOffset));
    }

    void OnReleased(Touch touch, bool insideTouchArea) => OnMoveSound.Stop();

    /// <summary>
    /// With a length of 2, -1 along the axis gives 0, the pivot 0.5 and 1 gives 1.
    /// </summary>
    float ValueAt(Vector2 point) => Maths.InverseLerp(-SliderLength / 2f, SliderLength / 2f, Vector2.Dot(point, Axis));
}
