namespace Quarn.Locations;

/// <summary>A rod on whose hook each lure catches its own fish. The fish swallows the lure, and keeps it hidden.</summary>
public sealed class FishingRodBehaviour : FishingBehaviour, IUpdate
{
    public readonly record struct FishingCombination(
        [property: Authored] Template LureTemplate, [property: Authored] Template CatchTemplate);

    const int FirstRisingFrame = 11; // Until this frame of UpAnimation the rod only strains, and the hook stays down.
    const float LongestTwitchPause = 1.25f;

    /// <summary>Of two combinations with the same lure, the first counts.</summary>
    [Authored] public FishingCombination[] FishingCombinations = [];

    [Authored] public MeshAnimator Animator = null!;
    [Authored] public MeshAnimationAsset DownAnimation = null!, BiteAnimation = null!, UpAnimation = null!;

    /// <summary>The hook's mark for each frame of the cast.</summary>
    [Authored] public Node[] DownPositions = [];

    /// <summary>The hook's marks while it is reeled in. The first is its place under water.</summary>
    [Authored] public Node[] UpPositions = [];

    [Authored] public Hook Hook = null!;
    [Authored] public PlayRandomClip BiteSound = new();

    FollowAnimationBehaviour followAnimation = null!;
    Item? lure;
    Template? fish;
    float pauseCounter;

    Item? ItemOnHook => Hook.IsVacant ? null : Hook.Node.Children[0].Get<Item>();

    bool IsCasting => State is FishingState.None or FishingState.Up && Animator.Animation == DownAnimation;

    public void Update(float dt)
    {
        if (IsCasting && Animator.IsComplete) State = FishingState.Down;
        if ((IsCasting || State == FishingState.Down) && ItemOnHook != lure) Bait();

        if (State == FishingState.Down)
        {
            if (!RippleAnimator.IsPlaying) RippleAnimator.Play(0, 1f);
            if (fish is not null && WaitForBite(dt)) SpawnFish(fish, lure!);
        }
        if (State == FishingState.Bite) Twitch(dt);
    }

    protected override void Created()
    {
        base.Created();
        followAnimation = Node.Need<FollowAnimationBehaviour>();
    }

    protected override void Start()
    {
        base.Start();
        if (State is not (FishingState.Down or FishingState.Bite)) return;

        Follow(DownPositions, 0);
        Animator.Hold(DownAnimation, DownAnimation.Frames.Count - 1);
        if (State == FishingState.Down) return;

        RippleAnimator.Play(0, 1f);
        HoldHookDown();
    }

    protected override void Tapped()
    {
        if (State != FishingState.Bite && Animator.IsPlaying) return;

        if (State is FishingState.Down or FishingState.Bite) ReelIn();
        else ThrowLine();
    }

    void ThrowLine()
    {
        Follow(DownPositions, 0);
        Animator.Play(DownAnimation);
        DownSound.Play();
        Bait();
    }

    void ReelIn()
    {
        Follow(UpPositions, FirstRisingFrame);
        Animator.Play(UpAnimation);
        Raise();
    }

    // Also runs when the lure is changed while the line is out, so that a rod whose lure was taken off takes taps again.
    void Bait()
    {
        lure = ItemOnHook;
        fish = GetFishFromLure(lure);
        DrawBiteDelay(DownAnimation);
        SetBusy(fish is not null);
    }

    Template? GetFishFromLure(Item? item)
    {
        if (item?.GetTemplate() is not { } template) return null;

        foreach (var combination in FishingCombinations)
            if (combination.LureTemplate == template) return combination.CatchTemplate;
        return null;
    }

    void SpawnFish(Template template, Item swallowed)
    {
        var caught = template.SpawnUnique(swallowed.Node.Position2D).Need<Item>();
        caught.PublicStart();
        caught.AttachTo(Hook.Node); // The hook turns it to hang by its mouth.
        swallowed.AttachTo(caught.Node);
        swallowed.Node.Active = false;
        lure = null;
        fish = null;
        HoldHookDown();
    }

    void HoldHookDown()
    {
        followAnimation.SetStartFrame(FollowAnimationBehaviour.Never);
        BeginBite();
    }

    void Twitch(float dt)
    {
        if (!Animator.IsPlaying && pauseCounter <= 0f)
        {
            Animator.Play(BiteAnimation);
            BiteSound.Play();
            pauseCounter = Game.Random.Range(0f, LongestTwitchPause) + BiteAnimation.Duration;
        }
        pauseCounter -= dt;
    }

    void Follow(Node[] marks, int firstFrame)
    {
        followAnimation.SetPositions(marks);
        followAnimation.SetStartFrame(firstFrame);
    }
}
