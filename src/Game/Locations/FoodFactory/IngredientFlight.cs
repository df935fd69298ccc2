namespace Quarn.Locations;

/// <summary>One ingredient on its way into the pipe. It ends hidden in the product, and goes home when that is eaten.</summary>
sealed class IngredientFlight(Item item, FoodProductRecipeMatch match, Item product)
{
    const float Seconds = 0.5f, Hesitation = 0.1f, SecondsApart = 0.2f;
    static readonly Vector3 Stretch = new(0.7f, 1.3f, 1f);

    readonly Vector3 restingScale = item.Node.LocalScale;
    Tween? stretching, flying;

    /// <param name="turn">How many ingredients fly before this one.</param>
    public IEnumerator<Wait> Suck(Vector2 pipe, int turn)
    {
        SetUntouchable(true);
        item.StopAllRoutinesAndCleanDelegates();
        item.Falling = true; // So that no food combines with it meanwhile.
        stretching = item.Node.TweenScale(restingScale * Stretch, Seconds).After(turn * SecondsApart);
        flying = item.Node.TweenPosition(pipe, Seconds).With(Ease.ExpoIn).After(Hesitation + turn * SecondsApart).Then(Arrive);
        yield return flying;
    }

    public void Finish() => flying?.Finish();

    void Arrive()
    {
        stretching?.Stop();
        item.Node.LocalScale = restingScale;
        item.Falling = false;
        SetUntouchable(false);
        if (item.Combine.IsSliceCombo) TakeStackApart();
        else FinalizeIngredientItemAndChildToProduce(item);
    }

    // Only the foods that the recipe asked for are kept.
    void TakeStackApart()
    {
        var parts = item.Node.GetAllInChildren<Item>(includeInactive: true)
            .ToLookup(part => match.IngredientMatches.Contains(part));
        foreach (var kept in parts[true]) FinalizeIngredientItemAndChildToProduce(kept);
        foreach (var discarded in parts[false]) OvraDestroyer.Destroy(discarded);
    }

    void FinalizeIngredientItemAndChildToProduce(Item ingredient)
    {
        ingredient.AttachTo(product.Node);
        ingredient.Node.LocalXY = Vector2.Zero;
        ingredient.Node.Active = false;
    }

    // Also the top slice of a sandwich, and what stands in a cup.
    void SetUntouchable(bool isUntouchable)
    {
        foreach (var parser in item.Node.GetAllInChildren<TouchInputParser>()) parser.SetTouchBusy(this, isUntouchable);
    }
}
