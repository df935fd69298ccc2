namespace Quarn.Locations;

/// <summary>
/// The toy house's puzzles. A friend who holds the right pair makes a toy of it, and eight toys on the stand bring a shower of
/// prizes. It has no record: a reward that is no longer under the holder has been given.
/// </summary>
public sealed class PlufPuzzleScene : Component, ILateUpdate, IChecksContent
{
    const int NumCombinationItemsForReward = 8;
    const float DelayBetweenFinalRewards = 0.75f;
    const float SecondsOfJoy = 1f;
    const float Beside = 1.7f; // At its feet, a toy may land behind a friend who is still being put down.

    [Authored] public ComponentContainer RewardHolder = null!;

    /// <summary>In order of precedence. Their characters are the friends who take part.</summary>
    [Authored] public BasePuzzle[] AllBasePuzzles = [];

    /// <summary>The stand's surfaces.</summary>
    [Authored] public WorldSurface[] CombinationAttachListeners = [];

    /// <summary>In the order in which they drop.</summary>
    [Authored] public CombinationPuzzle[] CombinationPuzzles = [];

    [Authored] public StarLamps Stars = null!;

    /// <summary>Reacts as if tapped when a prize drops.</summary>
    [Authored] public EffectObject PrizeCloud = null!;

    [Authored] public Template? RewardParticleSystem;
    [Authored] public SoundClip? RewardSound;

    readonly List<Character> charactersToParse = [];
    readonly List<CombinationPuzzleItem> toysOnStand = [];
    bool finalRewardsAwarded;

    public static PlufPuzzleScene? ActiveScene => OnePerScene<PlufPuzzleScene>.Find();

    IEnumerable<Node> Waiting => RewardHolder.Node.Children.ToList();

    public void TryParseCharacter(Character character)
    {
        if (!character.IsOnSideWalk) charactersToParse.Add(character);
    }

    public void CheckContent(Action<string> complain)
    {
        if (AllBasePuzzles.Any(puzzle => puzzle.ItemIDs is not [var one, var other] || one == other))
            complain("Each pair puzzle needs two different ItemIDs.");
    }

    protected override void Start()
    {
        foreach (var reward in Waiting) reward.Active = false;
    }

    public void LateUpdate(float dt)
    {
        for (var i = 0; i < charactersToParse.Count; i++)
            if (charactersToParse[i].OrNull() is { } character) ParseCharacter(character);
        charactersToParse.Clear();
        CountToysOnStand();
    }

    static BasePuzzleItem.ID? HeldBy(ArmAnimator? arm) => arm?.Hand.Node.GetInChildren<BasePuzzleItem>()?.ItemID;

    /// <summary>Null once it has been given.</summary>
    Item? WaitingReward(string name) =>
        Waiting.LastOrDefault(reward => reward.Name.StartsWith(name, StringComparison.Ordinal))?.Get<Item>();

    void ParseCharacter(Character character)
    {
        if (HeldBy(character.Arms.Left) is not { } left || HeldBy(character.Arms.Right) is not { } right || left == right) return;

        foreach (var puzzle in AllBasePuzzles)
        {
            if (puzzle.CharacterName != character.Node.AuthoredName) continue;
            if (!puzzle.ItemIDs.Contains(left) || !puzzle.ItemIDs.Contains(right)) continue;
            if (WaitingReward(puzzle.RewardName) is not { } reward) continue;

            character.FaceAnimator.SetExpressionTemporarily(FaceExpressionEnum.Happy, SecondsOfJoy);
            Give(reward, PlaceNextTo(character), RewardSound);
            return;
        }
    }

    // Towards the reward holder, so that no toy lands outside the house.
    Vector2 PlaceNextTo(Character character) =>
        character.Node.Position2D + new Vector2(character.Node.X < RewardHolder.Node.X ? Beside : -Beside, 0f);

    // Counted at each step, because toys also come and go on a tray or in a box.
    void CountToysOnStand()
    {
        toysOnStand.Clear();
        foreach (var surface in CombinationAttachListeners) surface.Node.GetAllInChildren(into: toysOnStand);
        Stars.Light(toysOnStand.Count, silently: Place.IsSettling);
        if (finalRewardsAwarded || toysOnStand.Count < NumCombinationItemsForReward || Place.IsSettling) return;

        finalRewardsAwarded = true;
        Run(SpawnFinalRewards());
    }

    IEnumerator<Wait> SpawnFinalRewards()
    {
        foreach (var prize in CombinationPuzzles)
        {
            if (WaitingReward(prize.ItemName) is not { } reward) continue;

            PrizeCloud.StatelessTappable.OnTap();
            Give(reward, prize.SpawnPosition, prize.Sound);
            yield return Wait.Seconds(DelayBetweenFinalRewards);
        }
    }

    void Give(Item reward, Vector2 place, SoundClip? sound)
    {
        reward.Node.Active = true;
        reward.Detach();
        reward.Node.Position2D = place;
        reward.BoxCastDown();
        RewardParticleSystem?.BurstAt(place);
        AudioManager.Play(sound);
    }

    public sealed class BasePuzzle
    {
        [Authored] public string CharacterName = "";
        [Authored] public BasePuzzleItem.ID[] ItemIDs = [];

        /// <summary>The beginning of the reward's name.</summary>
        [Authored] public string RewardName = "";
    }

    public sealed class CombinationPuzzle
    {
        /// <summary>The beginning of the reward's name.</summary>
        [Authored] public string ItemName = "";

        [Authored] public Vector2 SpawnPosition;
        [Authored] public SoundClip? Sound;
    }
}
