namespace Quarn.Places;

/// <summary>Hands a touch on something fixed over to the background, as soon as it is plainly no tap.</summary>
sealed class Fallthrough(ScrollingBackground background, ScrollFinger scroll)
{
    const float LongestTap = 0.2f;
    const float WidestTap = 8f; // Screen units.

    int? finger;
    Vector2 pickedAt;
    float pickTime;
    bool isHandedOver;

    public void Watch(TouchInputParser parser)
    {
        Forget(parser);
        parser.OnPick += Pick;
        parser.OnMove += Hold;
        parser.OnHold += Hold;
        parser.OnRelease += Release;
    }

    public void Forget(TouchInputParser parser)
    {
        parser.OnPick -= Pick;
        parser.OnMove -= Hold;
        parser.OnHold -= Hold;
        parser.OnRelease -= Release;
    }

    /// <inheritdoc cref="ScrollFinger.LetGoIfLifted"/>
    public void LetGoIfLifted()
    {
        if (finger is { } index && !TouchParserManager.HasTouchIndex(index)) LetGo();
    }

    public void LetGo()
    {
        finger = null;
        isHandedOver = false;
    }

    void Pick(Touch touch, bool inside)
    {
        if (finger is null)
        {
            finger = touch.Finger;
            pickedAt = touch.Position;
            pickTime = Game.Time.Now;
        }
    }

    void Hold(Touch touch, bool inside)
    {
        if (touch.Finger != finger || background.HasLockedScrolling) return;

        if (isHandedOver) scroll.Move(touch);
        else if (Game.Time.Now - pickTime > LongestTap || Vector2.Distance(touch.Position, pickedAt) > WidestTap)
        {
            isHandedOver = true;
            scroll.Pick(touch);
        }
    }

    void Release(Touch touch, bool inside)
    {
        if (finger is null) return;

        if (touch.Finger != finger)
        {
            scroll.LetGo();
            return;
        }

        LetGo();
        scroll.Release(touch);
    }
}
