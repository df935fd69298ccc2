/*
 * Turns a finger's place along the track into a Value from 0 to 1, and places the knob from that
 * Value. A finger has to land on the knob to start a drag; each of its updates then sets Value and
 * calls the listeners, until its end or cancel frees the slider. Update derives the knob's place
 * from Value again, so moving the knob's node directly does not last.
 */
namespace Quarn.Ui;

public interface IVornSliderListener
{
    /// <summary>In every step of a drag, whether or not the knob moved.</summary>
    void SliderMoved(VornSlider slider);
}

/// <summary>A knob that one finger drags along a level track.</summary>
public class VornSlider : VornView, IVornResponder
{
    [Authored] public VornView Knob = null!;
    [Authored] public VornView Track = null!;

    /// <summary>Kept free at each end of the track, in the track's units.</summary>
    [Authored] public float TrackPadding;

    readonly List<IVornSliderListener> listeners = [];
    float value;
    float touchOffset;
    int? finger;

    /// <summary>From 0 at the left to 1 at the right. The knob keeps it when the track changes its length.</summary>
    [Authored]
    public float Value
    {
        get => value;
        set
        {
            this.value = Maths.Clamp01(value);
            // Until then only the number is stored, and Start places the knob.
            if (IsLive) PlaceKnob();
        }
    }

    (float Low, float High) Range => (Track.Rect.LocalRect.Min.X + TrackPadding, Track.Rect.LocalRect.Max.X - TrackPadding);

    public override void CheckContent(Action<string> complain)
    {
        base.CheckContent(complain);
        if (Knob is null || Track is null) complain("A VornSlider needs its Knob and its Track.");
    }

    public void AddListener(IVornSliderListener listener) => listeners.Add(listener);

    public void RemoveListener(IVornSliderListener listener) => listeners.Remove(listener);

    public TouchType GetRespondsToTouchTypesMask() => TouchType.Pan;

    public void TouchBegan(VornInternalTouch touch)
    {
        if (finger is not null || !Knob.HitTestScreenPosition(touch.Position)) return;

        finger = touch.TouchID;
        // Keeps the knob from jumping to the finger: knob at 3 and finger at 3.2 give -0.2, so a
        // finger at 4.2 puts it at 4.
        touchOffset = Track.Node.PointToLocal(Knob.Node.Position2D).X - AlongTrack(touch);
    }

    public void TouchUpdated(VornInternalTouch touch)
    {
        if (finger != touch.TouchID) return;

        var (low, high) = Range;
        // Paddings that use up the track leave no range to divide by, hence 0. With ends 1 and 5,
        // a place of 2 gives 0.25.
        Value = high > low ? Maths.InverseLerp(low, high, AlongTrack(touch) + touchOffset) : 0f;
        // By index, because foreach would throw if a listener changed the list during its call.
        for (var i = 0; i < listeners.Count; i++) listeners[i].SliderMoved(this);
    }

    public void TouchEnded(VornInternalTouch touch)
    {
        if (finger == touch.TouchID) finger = null;
    }

    /// <summary>
    /// The value reached so far stays.
    /// </summary>
    public void TouchCancelled(VornInternalTouch touch) => TouchEnded(touch);

    public override void Update(float dt)
    {
        base.Update(dt);
        PlaceKnob();
    }

    protected override void Start()
    {
        base.Start();
        // PlaceKnob reads the track's rectangle, so the layout comes first.
        RelayoutRecursively();
        PlaceKnob();
    }

    float AlongTrack(VornInternalTouch touch) => Track.Node.PointToLocal(TransformTouchPosition(touch.Position)).X;

    void PlaceKnob()
    {
        var (low, high) = Range;
        var place = Track.Node.PointToWorld(new Vector2(float.Lerp(low, high, value), 0f));
        Knob.SetUIPositionX(Knob.TransformWorldToUIPosition(place).X);
    }
}
