namespace Quarn.Locations;

public enum SmallScreenLightState { Gray = 0, Yellow = 1, Green = 2 }

/// <summary>A small screen that pictures one ingredient, dimmed and with a yellow lamp while that is missing.</summary>
public sealed class IngredientScreen : Component
{
    const float UnusedBrightness = 0.7f, MissingBrightness = 0.9f;

    [Authored] public FittedPicture Picture = null!;
    [Authored] public Renderer GrayOverlay = null!;

    /// <summary>The lamp's looks, in the order of <see cref="SmallScreenLightState"/>.</summary>
    [Authored] public Renderer[] RecipeLights = [];

    [Reported] public SmallScreenLightState Lamp { get; private set; }

    public void Show(FoodProductIngredient ingredient, bool isThere)
    {
        Picture.Show(ingredient.SVGReference);
        SetSmallScreenLightState(isThere ? SmallScreenLightState.Green : SmallScreenLightState.Yellow);
    }

    public void Clear()
    {
        Picture.Show(null);
        SetSmallScreenLightState(SmallScreenLightState.Gray);
    }

    void SetSmallScreenLightState(SmallScreenLightState state)
    {
        Lamp = state;
        foreach (var (index, light) in RecipeLights.Index()) light.On = index == (int)state;
        GrayOverlay.On = state != SmallScreenLightState.Green;
        GrayOverlay.Brightness = state == SmallScreenLightState.Yellow ? MissingBrightness : UnusedBrightness;
    }
}
