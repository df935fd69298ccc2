namespace Quarn.Places;

/// <summary>
/// Lets a finger that moves on something fixed scroll the place, or carry the loose thing that this is a part of. One that rests
/// or taps there does not.
/// </summary>
sealed class Fallthrough(ScrollFinger scroll)
{
    public void Watch(TouchInputParser parser)
    {
        Forget(parser);
        parser.OnMove += Move;
        parser.OnHold += Move;
        parser.OnRelease += Release;
    }

    public void Forget(TouchInputParser parser)
    {
        parser.OnMove -= Move;
        parser.OnHold -= Move;
        parser.OnRelease -= Release;
    }

    void Move(Touch touch, bool inside)
    {
        if (!TouchParserManager.Instance.TryCarryWhole(touch)) scroll.Move(touch);
    }

    void Release(Touch touch, bool inside)
    {
        if (touch.HasMoved) scroll.Release(touch);
    }
}
