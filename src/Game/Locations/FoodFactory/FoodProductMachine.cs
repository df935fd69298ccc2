/*
 * Turns the items on a zone into a list of candidate recipes, one of which is on show and can be
 * produced. The watcher's callback and the end of a run both lead to
 * CalculateMatchesAndUpdateMachine, which rebuilds the list, sets the platform's light and then
 * lets UpdateMachine choose the index and fill the panel. The panel's events page through the list
 * or start a run. SelectedRecipeIndex points into recipeMatches, so a rebuild must be followed by
 * UpdateMachine. During a run, paging, starting and rebuilding are refused.
 */
namespace Quarn.Locations;

/// <summary>Compares what lies on its zone with its recipes, offers those that fit, and makes the one on show.</summary>
public sealed class FoodProductMachine : ComponentContainer
{
    const int NoCandidate = -1;

    [Authored] public WorldSurface SuckingZone = null!;

    /// <summary>In the order in which they are offered.</summary>
    [Authored] public FoodProductRecipe[] Recipes = [];

    [Authored] public SuckingZonePlatform Platform = null!;
    [Authored] public RecipePanel Panel = null!;
    [Authored] public ProductionRun Production = null!;

    // The candidates: recipes of which at least one ingredient is there.
    readonly List<FoodProductRecipeMatch> recipeMatches = [];
    SuckingZoneWatcher watcher = null!;
    /// <summary>
    /// Remembered by reference, because a rebuild shifts the indexes: with A and B listed and B on
    /// show, losing A moves B from 1 to 0. It is kept when the list empties, so the same recipe can
    /// come back on show.
    /// </summary>
    FoodProductRecipe? selectedRecipe;

    [Reported] public int SelectedRecipeIndex { get; private set; } = NoCandidate;

    [Reported] public int CandidateCount => recipeMatches.Count;

    /// <summary>
    /// An index of NoCandidate yields null here, and so false.
    /// </summary>
    public bool IsCurrentSelectionMatching => recipeMatches.ElementAtOrDefault(SelectedRecipeIndex) is { IsFullMatch: true };

    /// <summary>The candidate that was on show at the last save.</summary>
    internal int SerializedRecipeIndex { get; set; }

    public void RotateSelectedRecipe(RecipePanel.Direction direction)
    {
        // CandidateCount is added because the remainder of a negative number is negative in C#:
        // from 0 back by one among 3 gives (0 - 1 + 3) % 3 = 2.
        if (!Production.IsRunning && CandidateCount > 0)
            UpdateMachine((SelectedRecipeIndex + (int)direction + CandidateCount) % CandidateCount);
    }

    public void StartMachine()
    {
        if (Production.IsRunning || !IsCurrentSelectionMatching) return;

        // This clears only the screens and buttons. The list and the index stay as they are, and
        // Begin needs them below.
        Panel.TurnOff();
        Panel.PlayMakeButtonSparkles = false;
        Production.Begin(recipeMatches[SelectedRecipeIndex]);
    }

    public override SerializableInternalCC ConstructSerializableObject() => new SerializableFoodProductMachine();

    public override void CheckContent(Action<string> complain)
    {
        base.CheckContent(complain);
        if (SuckingZone is null || Platform is null || Panel is null || Production is null)
            complain("A FoodProductMachine needs a SuckingZone, a Platform, a Panel and a Production.");
        foreach (var recipe in Recipes)
        {
            // A match has room for MostIngredients items, so a third ingredient would index past
            // its array. With no ingredients a recipe could never become a candidate.
            if (recipe.Ingredients.Length is 0 or > FoodProductRecipe.MostIngredients)
                complain("A recipe has one or two ingredients.");
            if (recipe.Ingredients.Any(ingredient => ingredient.CombineID == CombineIDEnum.None))
                complain("An ingredient needs a kind.");
            if (recipe.EndProductTemplateReference?.Root.Get<Item>() is null) complain("A recipe's product must be an item.");
        }
    }

    protected override void Created()
    {
        watcher = new(SuckingZone, CalculateMatchesAndUpdateMachine);
        base.Created();

        // Never unsubscribed: both are parts of the machine.
        Panel.Paged += RotateSelectedRecipe;
        Panel.MakePressed += StartMachine;
        Production.Ended += CalculateMatchesAndUpdateMachine;
    }

    protected override void TurnedOn()
    {
        base.TurnedOn();
        watcher.Start();
    }

    protected override void Start()
    {
        base.Start();
        Run(ShowSavedCandidate());
    }

    protected override void TurnedOff()
    {
        base.TurnedOff();
        watcher.Stop();
    }

    IEnumerator<Wait> ShowSavedCandidate()
    {
        yield return Place.UntilRestored;
        UpdateMachine(SerializedRecipeIndex);
    }

    void CalculateMatchesAndUpdateMachine()
    {
        // Changes on the zone during a run are passed over here; Production.Ended calls this again
        // to catch up.
        if (Production.IsRunning) return;

        CalculateMatches();
        UpdateMachine(FindPreviouslySelectedRecipeIndex());
    }

    void CalculateMatches()
    {
        var before = CandidateCount;
        recipeMatches.Clear();
        recipeMatches.AddRange(Recipes.Select(recipe => recipe.Match(watcher.Items)).Where(match => match.MatchCount > 0));

        // What is laid on the zone by a load is no news.
        var isInPlay = !Place.IsSettling;
        // Blinks only when the choice has grown to two or more: from 1 to 2, but not from 0 to 1
        // or from 3 to 2.
        if (isInPlay && CandidateCount > Math.Max(1, before)) Panel.TriggerRecipeButtonsBlink();
        if (isInPlay && watcher.LastItemAdded.OrNull() is { } arrival) Judge(arrival);
        else if (watcher.Items.Count == 0) Platform.SetSuckingZonePlatformState(SuckingZonePlatformState.Off);
        else Platform.SetSuckingZonePlatformState(SuccessIf(CandidateCount > 0));
    }

    void Judge(Item arrival)
    {
        // The newcomer is matched alone, since the list may owe its candidates to other items. If
        // it is of no use while others are, the platform shows the error first and turns green
        // afterwards.
        var isOfUse = recipeMatches.Exists(candidate => candidate.Recipe.Match([arrival]).MatchCount > 0);
        Platform.SetSuckingZonePlatformState(SuccessIf(isOfUse), withSound: true);
        if (!isOfUse && CandidateCount > 0) Platform.TurnGreenSoon();
    }

    static SuckingZonePlatformState SuccessIf(bool isGood) =>
        isGood ? SuckingZonePlatformState.Success : SuckingZonePlatformState.Error;

    /// <summary>
    /// Gives -1 when the recipe is no longer a candidate, and UpdateMachine then falls back to the
    /// first.
    /// </summary>
    int FindPreviouslySelectedRecipeIndex() => recipeMatches.FindIndex(candidate => candidate.Recipe == selectedRecipe);

    void UpdateMachine(int index)
    {
        if (CandidateCount == 0)
        {
            SelectedRecipeIndex = NoCandidate;
            Panel.TurnOff();
            return;
        }

        // Only an index that is too high is worth a warning, such as a saved one after the list
        // has shrunk. A negative one is the ordinary sign that nothing was found.
        if (index >= CandidateCount) Log.Warning("Trying to select recipe index outside of bounds");
        SelectedRecipeIndex = index >= 0 && index < CandidateCount ? index : 0;
        selectedRecipe = recipeMatches[SelectedRecipeIndex].Recipe;
        Panel.Show(recipeMatches[SelectedRecipeIndex], CandidateCount);
    }
}
