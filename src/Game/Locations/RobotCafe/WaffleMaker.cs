namespace Quarn.Locations;

/// <summary>At a tap on its item it pours batter, shuts its lid, bakes a waffle from the item's spawner and opens again.</summary>
public sealed class WaffleMaker : Component, IUpdate
{
    /// <summary>The iron. The item's spawner must attach to it.</summary>
    [Authored] public Container WaffleContainer = null!;

    [Authored] public MeshAnimator BatterAnimator = null!, LidAnimator = null!;

    /// <summary>The item's reaction to a tap while there is batter, and when that is used up.</summary>
    [Authored] public MeshAnimationAsset ButtonOnAnimation = null!, ButtonOffAnimation = null!;

    [Authored] public float BakeTime = 4f;
    [Authored] public ParticleSystem? SteamParticle;

    /// <summary>Says no: there is no batter, or the iron is taken.</summary>
    [Authored] public ShakeBehaviour? ShakeBehaviour;

    /// <summary>Keeps fingers off the waffle under the lid.</summary>
    [Authored] public Node TouchBlocker = null!;

    [Authored] public PlayRandomClip SpawnSoundClip = new(), EmptySoundClip = new();

    Item spawner = null!;

    [Reported] public bool IsBaking { get; private set; }

    bool HasBatter => spawner.SpawnerComponent.RemainingSpawnCount > 0;

    public void Update(float dt)
    {
        var look = HasBatter ? ButtonOnAnimation : ButtonOffAnimation;
        if (spawner.StatelessTappable.Animation == look) return;

        spawner.StatelessTappable.Animation = look;
        spawner.StatelessTappable.BecomeActiveAnimation();
    }

    protected override void Created()
    {
        spawner = Node.Need<Item>();
        spawner.StatelessTappable.OnTapped += StartAnimationSequence;
        TouchBlocker.Active = false;
    }

    void StartAnimationSequence()
    {
        if (HasBatter && !IsBaking && !WaffleContainer.HasContent)
        {
            Run(PlayAnimationSequence());
            return;
        }

        ShakeBehaviour?.Shake();
        if (!HasBatter) EmptySoundClip.PlayAt(Node);
    }

    IEnumerator<Wait> PlayAnimationSequence()
    {
        SetBaking(true);
        SpawnSoundClip.PlayAt(Node);
        try
        {
            BatterAnimator.Play(0, 1f);
            yield return Wait.While(() => BatterAnimator.IsPlaying);
            LidAnimator.Play(0, 1f);
            yield return Wait.While(() => LidAnimator.IsPlaying);

            spawner.SpawnerComponent.DoInstantiation();
            SteamParticle?.Play();
            yield return Wait.Seconds(BakeTime);

            BatterAnimator.Jump(0);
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
        BatterAnimator.Stop(0);
        LidAnimator.Stop(0);
        SteamParticle?.Stop();
        SetBaking(false);
    }

    void SetBaking(bool isBaking)
    {
        IsBaking = isBaking;
        TouchBlocker.Active = isBaking;
        WaffleContainer.SetLatched(this, isBaking);

        // The new waffle must not hop through the shut lid.
        WaffleContainer.TagBehaviour?.Tags = isBaking ? [Tag.NoArcSurface] : [];
    }
}
