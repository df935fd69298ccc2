/*
 * Pictures one candidate recipe and turns touches on the buttons into the events Paged and
 * MakePressed. It decides nothing about recipes: its owner answers the events and calls Show with
 * the next candidate, or TurnOff when there is none. The make button follows a Show after a short
 * delay, so Show and TurnOff both cancel a pending change before they make their own.
 */
namespace Quarn.Locations;

/// <summary>The screens and buttons of a <see cref="FoodProductMachine"/>.</summary>
public sealed class RecipePanel : Component
{
    /// <summary>
    /// The values are added to the index of the recipe on show, so they must stay one step back and
    /// one step on.
    /// </summary>
    public enum Direction { Prev = -1, Next = 1 }

    const float MakeButtonDelay = 0.1f;
    const float BlinkSeconds = 0.1f;
    const int Blinks = 5;

    [Authored] public Renderer MainScreenBackground = null!, GrayOverlayMainScreen = null!;
    [Authored] public FittedPicture SelectedProductMesh = null!;
    [Authored] public IngredientScreen[] SmallScreens = [];
    [Authored] public TextRenderer NumOfRecipesOnScreenText = null!;

    /// <summary>The drawing on a button's node is hidden while it is pressed.</summary>
    [Authored] public TouchInputParser NextButton = null!, PrevButton = null!;

    [Authored] public Renderer NextButtonLight = null!, PrevButtonLight = null!;

    /// <summary>Their nodes are active only while the recipe on show can be made.</summary>
    [Authored] public TouchInputParser MakeProductButtonUnpressed = null!, ExtraPipeMakeProductButton = null!;

    [Authored] public Node MakeProductButtonPressed = null!;
    [Authored] public ParticleSystem MakeButtonSparkleParticles = null!;
    [Authored] public PlayRandomClip AudioClip_ButtonClick = new();

    Tween? delayedMakeButton;

    public event Action<Direction>? Paged;

    public event Action? MakePressed;

    /// <summary>The make button draws the eye for as long as this is set.</summary>
    public bool PlayMakeButtonSparkles { get; set; } = true;

    public void Show(FoodProductRecipeMatch candidate, int candidates)
    {
        LightMainScreen(candidate.Recipe.EndProductSVGReference, candidates.ToString());
        foreach (var (slot, screen) in SmallScreens.Index())
        {
            // A recipe with one ingredient leaves the second screen gray.
            if (slot >= candidate.Recipe.Ingredients.Length) screen.Clear();
            else screen.Show(candidate.Recipe.Ingredients[slot], isThere: candidate.IngredientMatches[slot].Exists());
        }

        SetRecipeButtonsEnabled(candidates > 1);
        // A call still pending from the previous candidate would set the button by the wrong
        // recipe. Until the new call runs, the button keeps its former state. IsFullMatch is read
        // only then, so an ingredient destroyed meanwhile counts as missing.
        delayedMakeButton?.Stop();
        delayedMakeButton = this.CallAfter(MakeButtonDelay, () => SetMakeButtonEnabled(candidate.IsFullMatch));
    }

    public void TurnOff()
    {
        LightMainScreen(null, "");
        foreach (var screen in SmallScreens) screen.Clear();
        SetRecipeButtonsEnabled(false);
        // Without this, a Show less than 0.1 s ago could bring the make button back on a panel
        // that is off.
        delayedMakeButton?.Stop();
        SetMakeButtonEnabled(false);
    }

    public void TriggerRecipeButtonsBlink() => Run(RecipeButtonsBlinkRoutine());

    // Never unsubscribed: the buttons are parts of the panel.
    protected override void Created()
    {
        Wire(NextButton, Direction.Next);
        Wire(PrevButton, Direction.Prev);
        MakeProductButtonUnpressed.OnRelease += (_, _) => MakePressed?.Invoke();
        ExtraPipeMakeProductButton.OnRelease += (_, _) => MakePressed?.Invoke();
    }

    void Wire(TouchInputParser button, Direction direction)
    {
        var look = button.Node.Need<Renderer>();
        button.OnPick += (_, _) => look.On = false;
        // A forced release brings the drawing back but neither clicks nor pages; only an ordinary
        // release does.
        button.OnForceRelease += (_, _) => look.On = true;
        button.OnRelease += (_, _) =>
        {
            look.On = true;
            // Stopped first, so that a quick second press is heard from the start of the clip.
            AudioClip_ButtonClick.Stop();
            AudioClip_ButtonClick.PlayAt(Node);
            Paged?.Invoke(direction);
        };
    }

    void LightMainScreen(Drawing? product, string number)
    {
        SelectedProductMesh.Show(product);
        MainScreenBackground.On = product is not null;
        GrayOverlayMainScreen.On = product is null;
        NumOfRecipesOnScreenText.Text = number;
    }

    void SetRecipeButtonsEnabled(bool enabled)
    {
        NextButton.Node.Active = PrevButton.Node.Active = enabled;
        Restack();
    }

    void SetMakeButtonEnabled(bool enabled)
    {
        MakeProductButtonUnpressed.Node.Active = ExtraPipeMakeProductButton.Node.Active = enabled;
        MakeProductButtonPressed.Active = !enabled;
        // The IsEmitting test lets the sparkles run on when one full match follows another.
        // Clearing PlayMakeButtonSparkles does not end sparkles that are already playing;
        // disabling the button does.
        if (!enabled) MakeButtonSparkleParticles.Stop();
        else if (PlayMakeButtonSparkles && !MakeButtonSparkleParticles.IsEmitting) MakeButtonSparkleParticles.Play();
        Restack();
    }

    /// <summary>
    /// Called after each switching of button nodes. A panel without a container above it skips
    /// this.
    /// </summary>
    void Restack() => Node.GetInParents<ComponentContainer>()?.Restack();

    IEnumerator<Wait> RecipeButtonsBlinkRoutine()
    {
        // Ten halves of 0.1 s make one second. Even halves light the lamps and odd ones darken
        // them, so the last, 9, leaves them off.
        for (var half = 0; half < 2 * Blinks; half++)
        {
            NextButtonLight.On = PrevButtonLight.On = half % 2 == 0;
            yield return Wait.Seconds(BlinkSeconds);
        }
    }
}
