namespace Quarn.Places;

/// <summary>The one finger that pulls the place along, and the glide after it.</summary>
sealed class ScrollFinger(ScrollingBackground background)
{
    const float SlideFriction = 3f;
    const float SlowestGlide = 0.01f;

    readonly float[] lastMoves = new float[5];
    int moveCount;
    int? finger;
    float screenX;
    float velocity; // World units a step.
    Routine? glide;

    public bool IsDown => finger is not null;

    public void Pick(Touch touch)
    {
        if (IsDown) return;

        Halt();
        finger = touch.Finger;
        screenX = touch.Position.X;
    }

    public void Move(Touch touch)
    {
        if (touch.Finger != finger || touch.Phase == TouchPhase.Cancelled) return;

        var move = (touch.Position.X - screenX) * background.View.Width / Game.Screen.Width;
        screenX = touch.Position.X;
        background.MoveIt(move);

        lastMoves[moveCount++ % lastMoves.Length] = move;
        velocity = 0f;
        foreach (var recent in lastMoves) velocity += recent / Math.Min(moveCount, lastMoves.Length);
    }

    public void Release(Touch touch)
    {
        if (touch.Finger != finger) return;

        Move(touch);
        LetGo();
        if (touch.IsTapNotSwipe) background.OnTap();
    }

    public void LetGo()
    {
        if (!IsDown) return;

        finger = null;
        Glide();
    }

    /// <summary>
    /// Lets go if the finger is gone: a parser that is locked or turned off under it never reports the release.
    /// </summary>
    public void LetGoIfLifted()
    {
        if (finger is { } index && !TouchParserManager.HasTouchIndex(index)) LetGo();
    }

    public void Halt()
    {
        background.StopCountedRoutine(glide);
        velocity = 0f;
        moveCount = 0;
        Array.Clear(lastMoves);
    }

    /// <summary><param name="speed">In world units a step; 0 keeps the finger's speed.</param></summary>
    public void Glide(float speed = 0f)
    {
        if (speed != 0f) velocity = speed;
        background.StopCountedRoutine(glide);
        glide = background.StartCountedRoutine(SlowDown());
    }

    IEnumerator<Wait> SlowDown()
    {
        while (MathF.Abs(velocity) > SlowestGlide)
        {
            velocity = Maths.MoveTowards(velocity, 0f, SlideFriction * Game.Time.Delta);
            background.MoveIt(velocity);
            yield return Wait.NextStep;
        }
    }
}
