/*
 * Answers a container's landings, removals and cooking changes with sounds, particles and heat on
 * the items. Arrivals and cooking share one particle node and the contained loop, which end once
 * nothing inside calls for them. A separate list holds the items that get particles when they
 * leave. Receive sounds and arrival particles go through the container's virtual methods, so that
 * a subclass can replace them. An item must be out of the container's contents before its removal
 * is reported, because the checks look at what remains.
 */
namespace Quarn.Attachment;

/// <summary>The sounds and particles of a container's contents: arriving, leaving, sizzling and shaking.</summary>
sealed class ContainerEffects(Container container)
{
    const float ShakeSeconds = 1f;

    readonly List<Item> dueRemoveParticles = [];
    bool isDueListClosed;
    Node? particles;
    Routine? shake;

    public void OnLanded(Item item)
    {
        if (container.HasContent && container.OnRemoveParticles is not null && !isDueListClosed) dueRemoveParticles.Add(item);
        container.PlayOnReceiveSound();
        // A cooking container gets its loop and particles from StartCooking instead, and only
        // while something cooks.
        if (container.IsCookingContainer) return;

        if (container.HasContent) KeepPlaying(container.OnContainedSoundLoop);
        container.SpawnParticles(item);
    }

    public void OnRemoved(Item item)
    {
        // Remove comes first, so that a doomed item leaves the list too; its particles would hang
        // on a node that is going away.
        if (dueRemoveParticles.Remove(item) && !item.Node.IsDoomed) PlayRemoveParticles(item);
        if (container.IsCookingContainer) SetHeat(item, false);
        if (!container.HasContent || (container.IsCookingContainer && !container.Contents.Any(CanCookOrBoil))) Quieten();
    }

    public void ReserveRemoveParticles()
    {
        if (container.OnRemoveParticles is null || !container.HasContent) return;

        // Cleared first, because an item listed twice would stay on the list after it left, and
        // the count would not reach zero.
        dueRemoveParticles.Clear();
        dueRemoveParticles.AddRange(container.Contents);
        isDueListClosed = true;
        container.UseOnRemoveParticles = Container.EnabledState.EnabledOnce;
    }

    public void StartCooking()
    {
        foreach (var item in container.Contents)
        {
            SetHeat(item, true);
            if (item.CookableComponent.IsCooking)
            {
                // Cooking starts anew with each landing, so particles that are still there are
                // kept.
                if (!particles.Exists()) container.SpawnParticles(null);
                KeepPlaying(container.OnContainedSoundLoop);
            }
        }

        var isBubbling = container.Contents.Any(item => item.LiquidHolder is { IsBoiling: true, Filled: true });
        if (isBubbling) KeepPlaying(container.OnLiquidHolderSound);
        else container.OnLiquidHolderSound.Stop();
    }

    public void StopCooking()
    {
        foreach (var item in container.Contents) SetHeat(item, false);
        Quieten();
    }

    public void Shake(float upperDelay)
    {
        // A full container may be asked again and again; a shake that is still running is not
        // started over.
        if (shake is not { IsRunning: true }) shake = container.StartCountedRoutine(ShakeContents(upperDelay));
    }

    public void SpawnParticles(Item? arrived)
    {
        if (container.OnContainedParticles is not { } template) return;

        particles?.Destroy(); // Otherwise looping particles would pile up, one set for each thing.
        var parent = container.ParticleTransform ?? container.Node;
        particles = template.Instantiate(parent);
        particles.LocalPosition = new(0f, 0f, -0.1f);
        if (container.MoveParticlesToObject && arrived?.WorldCollisionDetector.GroundCollisionBox is { } body)
        {
            var isAtFoot = container.MoveParticlesTo == WorldSurface.MoveParticlesEnum.AttachedBottom;
            var point = isAtFoot ? body.GetBottomCenterWorldPoint() : body.GetWorldCenter();
            // With the point at 1.0 and the rim at 1.4 the particles start at 1.4; without a
            // blocking area the point stands.
            var rim = container.VisualBlockingArea?.WorldRect.Max.Y ?? point.Y;
            particles.Position2D = point with { Y = MathF.Max(point.Y, rim) };
        }
        particles.Get<ParticleSystem>()?.Play();
        container.Restack();
    }

    static bool CanCookOrBoil(Item item) => item.CookableComponent.Enabled || item.LiquidHolder.Enabled;

    static void SetHeat(Item item, bool on)
    {
        item.CookableComponent.IsCooking = on;
        // Liquid boils only in an item that cannot itself cook, but turning off ends both.
        if (!on) item.LiquidHolder.StopBoil();
        else if (!item.CookableComponent.Enabled) item.LiquidHolder.Boil();
    }

    static void KeepPlaying(PlaySoundLoop loop)
    {
        if (!loop.IsPlaying) loop.Play();
    }

    void Quieten()
    {
        particles?.Destroy();
        particles = null;
        container.OnContainedSoundLoop.Stop();
        container.OnLiquidHolderSound.Stop();
    }

    void PlayRemoveParticles(Item item)
    {
        if (container.UseOnRemoveParticles == Container.EnabledState.Disabled) return;

        container.OnRemoveParticles!.Instantiate(item.Node).LocalPosition = Vector3.Zero;
        container.OnRemoveClip.Play();
        // After a reservation of three items, the first two removals end here; the third reopens
        // the list and uses up EnabledOnce.
        if (dueRemoveParticles.Count > 0) return;

        isDueListClosed = false;
        if (container.UseOnRemoveParticles == Container.EnabledState.EnabledOnce)
            container.UseOnRemoveParticles = Container.EnabledState.Disabled;
    }

    // Makes the contents hop, untouchable meanwhile. They are unlocked even if they have left, or the routine is stopped.
    IEnumerator<Wait> ShakeContents(float upperDelay)
    {
        // A copy, since the contents may change during the wait and exactly the items that were
        // locked must be unlocked.
        List<Item> shaken = [.. container.Contents.Where(item => !item.Falling && !item.IsBeingTouched)];
        try
        {
            foreach (var item in shaken)
            {
                item.TouchParser?.SetTouchBusy(this, true);
                container.StartCountedRoutine(Hop(item, Game.Random.Range(0f, upperDelay)));
            }
            // Covers the latest hop: with a delay of up to 0.03 the lock lasts 1.03 seconds.
            yield return Wait.Seconds(upperDelay + ShakeSeconds);
        }
        finally
        {
            foreach (var item in shaken) item.TouchParser?.SetTouchBusy(this, false);
        }
    }

    IEnumerator<Wait> Hop(Item item, float delay)
    {
        yield return Wait.Seconds(delay);
        item.Motions.Bounce(container, 0.2f, 0.5f);
    }
}
