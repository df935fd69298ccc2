namespace Quarn.Substances;

/// <summary>At a tap on its item it shuts its lid, bakes one thing from the item's stock, and opens again.</summary>
public class BakingMachine : Component, IUpdate, IChecksContent
{
    /// <summary>Where it bakes. The item's spawner must attach to it.</summary>
    [Authored] public Container Container = null!;

    /// <summary>Its last frame is shut.</summary>
    [Authored] public MeshAnimator LidAnimator = null!;

    /// <summary>Pours before the lid shuts.</summary>
    [Authored] public MeshAnimator? BatterAnimator;

    /// <summary>The item's reaction to a tap while there is stock, and when that is used up.</summary>
    [Authored] public MeshAnimationAsset? ButtonOnAnimation, ButtonOffAnimation;

    [Authored] public float BakeTime = 4f;
    [Authored] public ParticleSystem? SteamParticle;

    /// <summary>Says no: nothing is left, or there is something in it.</summary>
    [Authored] public ShakeBehaviour? ShakeBehaviour;

    /// <summary>Keeps fingers off what is under the lid.</summary>
    [Authored] public Node TouchBlocker = null!;

    [Authored] public PlayRandomClip SpawnSoundClip = new(), EmptySoundClip = new();

    Item spawner = null!;

    [Reported] public bool IsBaking { get; private set; }

    bool HasStock => spawner.SpawnerComponent.RemainingSpawnCount > 0;

    public void CheckContent(Action<string> complain)
    {
        if (Container is null || LidAnimator is null || TouchBlocker is null)
            complain("A baking machine needs a Container, a LidAnimator and a TouchBlocker.");
    }

    public void Update(float dt)
    {
        var look = HasStock ? ButtonOnAnimation : ButtonOffAnimation;
        if (look is null || spawner.StatelessTappable.Animation == look) return;

        spawner.StatelessTappable.Animation = look;
        spawner.StatelessTappable.BecomeActiveAnimation();
    }

    protected override void Created()
    {
        spawner = Node.Need<Item>();
        spawner.StatelessTappable.OnTapped += StartAnimationSequence;
        TouchBlocker.Active = false;
        Container.AllowPets = false;
    }

    void StartAnimationSequence()
    {
        if (HasStock && !IsBaking && !Container.HasContent)
        {
            Run(PlayAnimationSequence());
            return;
        }

        ShakeBehaviour?.Shake();
        if (!HasStock) EmptySoundClip.PlayAt(Node);
    }

    IEnumerator<Wait> PlayAnimationSequence()
    {
        SetBaking(true);
        SpawnSoundClip.PlayAt(Node);
        try
        {
            BatterAnimator?.Play(0, 1f);
            yield return Wait.While(() => BatterAnimator is { IsPlaying: true });
            LidAnimator.Play(0, 1f);
            yield return Wait.While(() => LidAnimator.IsPlaying);

            spawner.SpawnerComponent.DoInstantiation();
            SteamParticle?.Play();
            yield return Wait.Seconds(BakeTime);

            BatterAnimator?.Jump(0);
            LidAnimator.PlayReversed();
            yield return Wait.While(() => LidAnimator.IsPlaying);
        }
        finally // Also when it is turned off in the middle, so that it is ready when it comes back.
        {
            if (!World.Scenes.IsUnloading) Rest();
        }
    }

    void Rest()
    {
        BatterAnimator?.Stop(0);
        LidAnimator.Stop(0);
        SteamParticle?.Stop();
        SetBaking(false);
    }

    void SetBaking(bool isBaking)
    {
        IsBaking = isBaking;
        TouchBlocker.Active = isBaking;
        Container.SetLatched(this, isBaking);

        // What is new must not hop through the shut lid.
        Container.TagBehaviour?.Tags = isBaking ? [Tag.NoArcSurface] : [];
    }
}
