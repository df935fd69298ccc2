namespace Quarn.Places;

/// <summary>The fingers that pull the place along, one at a time, and the glide after it.</summary>
sealed class ScrollFinger(ScrollingBackground background)
{
    const float SlideFriction = 3f;
    const float SlowestGlide = 0.01f;

    readonly LeadingFinger leader = new();
    readonly float[] lastMoves = new float[5];
    int moveCount;
    float velocity; // World units a step.
    Routine? glide;

    public bool IsPulling => leader.IsMoving;

    /// <summary>Catches the place as it glides.</summary>
    public void Pick()
    {
        if (!IsPulling) Halt();
    }

    public void Move(Touch touch)
    {
        if (touch.Phase == TouchPhase.Cancelled || background.HasLockedScrolling) return;

        var isNew = !leader.Is(touch);
        if (!leader.TryLead(touch)) return;

        if (isNew) Halt();
        var move = touch.Movement.X * background.View.Width / Game.Screen.Width;
        background.MoveIt(move);

        lastMoves[moveCount++ % lastMoves.Length] = move;
        velocity = 0f;
        foreach (var recent in lastMoves) velocity += recent / Math.Min(moveCount, lastMoves.Length);
    }

    public void Release(Touch touch)
    {
        if (leader.Is(touch)) LetGo();
        if (touch.IsTapNotSwipe && !background.HasLockedScrolling) background.OnTap();
    }

    public void LetGo()
    {
        leader.Forget();
        Glide();
    }

    /// <summary>
    /// Lets go if the finger is gone: a parser that is locked or turned off under it never reports the release.
    /// </summary>
    public void LetGoIfLifted()
    {
        if (leader.HasLifted) LetGo();
    }

    public void Halt()
    {
        background.StopCountedRoutine(glide);
        velocity = 0f;
        moveCount = 0;
        Array.Clear(lastMoves);
    }

    /// <param name="speed">In world units a step; 0 keeps the finger's speed.</param>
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
