namespace Quarn.Substances;

/// <summary>A holder's time on the heat: its liquid steams, reacts, fades and is gone.</summary>
sealed class Boiling(LiquidContainer holder, LiquidParticles particles)
{
    const float PlainReactionSeconds = 0.5f;
    const float SecondsPerFade = 0.05f;

    Routine? boil;
    Routine? reaction;

    public bool IsUnderWay => boil is { IsRunning: true } || Liquid.IsReacting;

    Liquid Liquid => holder.LiquidComponent;

    public void Start()
    {
        if (!IsUnderWay) boil = LiquidManager.Instance?.Run(Boil());
    }

    /// <summary>A reaction that has begun goes on.</summary>
    public void Stop() => boil?.Stop();

    /// <summary>Ends a reaction at once, which leaves the holder empty.</summary>
    public void StopReaction() => reaction?.Stop();

    IEnumerator<Wait> Boil()
    {
        var began = Game.Time.Now;
        try
        {
            // At every step, because a pour changes the boil time, and steam that was shut in a box has stopped.
            while (Game.Time.Now < began + Liquid.BoilTime)
            {
                if (holder.ShowParticles) particles.ShowSteam(true);
                yield return Wait.NextStep;
            }
        }
        finally
        {
            particles.ShowSteam(false);
        }
        reaction = LiquidManager.Instance!.StartCountedRoutine(React());
    }

    IEnumerator<Wait> React()
    {
        particles.StopBubbling();
        var seconds = Liquid.ContainsScience ? particles.PlayReactions() : 0f;
        if (seconds == 0f) seconds = PlainReactionSeconds;
        var goesUpInSmoke = Liquid.ContainsScience && Liquid.SmokeAmount == Liquid.AllAmount;
        var end = Game.Time.Now + (goesUpInSmoke ? 0f : seconds);

        Liquid.IsReacting = true;
        try
        {
            while (Game.Time.Now < end)
            {
                yield return Wait.Seconds(SecondsPerFade);
                var left = MathF.Max(0f, end - Game.Time.Now) / seconds;
                Liquid.LiquidColor = Liquid.LiquidColor with { A = Liquid.LiquidColor.A * left };
                holder.ColorLiquid(Liquid.LiquidColor);
            }
        }
        finally
        {
            Liquid.IsReacting = false;
            if (holder.Owner.Exists() && !Game.Scenes.IsUnloading) holder.Empty(despiteInfinite: true);
        }
    }
}
