/*
 * Gathers tools that act on the open scene as a whole: tapping props, reloading, the debug
 * windows, time, sizes and the camera. Sliders take their position when the page is built and
 * afterwards only report moves, so code that changes such a value elsewhere has to rebuild the
 * page. The size slider changes nothing in the scene by itself; it sets a target that the two
 * scale buttons apply when tapped.
 */
using System.Globalization;

namespace Quarn.Qa;

/// <summary>The page for the open scene as a whole: its props, its time, its camera and the sizes of its things.</summary>
public sealed class ScenePage : QAPage
{
    const float FastestTime = 2f;

    /// <summary>
    /// From 0 to 1 as the slider gives it, and kept in the page so that a rebuild puts the slider
    /// back in place.
    /// </summary>
    float scaleModifier;

    /// <summary>
    /// Width and height grow together from 1 to 2 times while depth stays 1: a modifier of 0.5
    /// gives (1.5, 1.5, 1).
    /// </summary>
    Vector3 TargetScale => new(1f + scaleModifier, 1f + scaleModifier, 1f);

    protected override void Build(QAHelper list)
    {
        list.Heading(PlaysetPlugin.CurrentSceneName);
        list.Row(2);
        list.QAButton("Tap everything", PropSwitcher.TriggerTappables).OnlyWhile(() => LoadWorldHandler.Current is not null);
        list.QAButton("Reload without saving", () => LoadingManager.Load(PlaysetPlugin.CurrentSceneName), ToolColors.Red);
        list.QAButton("Object Debug", Tool.ToggleObjectDebugWindow, ToolColors.Green)
            .ChosenWhile(() => Tool.ObjectDebugWindow.Active);
        list.QAButton("Console", Tool.ToggleConsole, ToolColors.Green).ChosenWhile(() => Tool.LogConsole.Active);
        list.Row(1);
        list.QAButton("Trigger LowMemory Warning", SimulateLowMemoryWarning);

        list.Heading("Time");
        list.Row([2f, 4f, 1f]);
        list.QAText("Time scale", () => $"× {World.Time.Scale:F2}");
        // The slider's 0 to 1 is stretched to a time scale of 0 to 2, so normal speed lies in the
        // middle: 1 / 2 = 0.5. At the far left, time stands still.
        list.Slider("Time slider", World.Time.Scale / FastestTime, value => World.Time.Scale = value * FastestTime);
        list.QAButton("× 1", ResetTime);

        list.Heading("Size");
        list.Row([2f, 5f]);
        list.QAText("Target scale", () => $"× {TargetScale.X:F2}");
        list.Slider("Size slider", scaleModifier, value => scaleModifier = value);
        list.Row(2);
        list.QAButton("Scale all characters", ScaleAllCharacters);
        list.QAButton("Scale all items", ScaleAllItems);

        list.Heading("Camera");
        list.Row(2);
        list.QAText("Far plane", () => $"Far plane: {Game.MainCamera?.Far:0.##}");
        list.QAInputField("New far plane", UpdateFarPlane);
    }

    static void SimulateLowMemoryWarning()
    {
        Log.Info("Simulating Low Memory Warning");
        // Calls the handler directly, so the game's reaction runs without memory really being
        // short.
        LoadingManager.Instance.Memory.OnLowMemoryWarning();
    }

    static void UpdateFarPlane(string text)
    {
        // Parsed by the current culture, so the decimal sign is the one of the tester's locale.
        // Text that is no number is ignored.
        if (Game.MainCamera is not { } camera || !float.TryParse(text, CultureInfo.CurrentCulture, out var far)) return;
        // The far plane must lie beyond the near one, and the parser can also yield NaN or
        // infinity, which are refused here.
        if (float.IsFinite(far) && far > camera.Near) camera.Far = far;
    }

    void ResetTime()
    {
        World.Time.Scale = 1f;
        // The slider doesn't follow the time scale by itself; rebuilding moves it back to the
        // middle.
        Rebuild();
    }

    /// <summary>
    /// Sets the scale rather than multiplying it, so tapping twice gives the same size.
    /// </summary>
    void ScaleAllCharacters() => InScene.Characters.ForEach(character => character.Node.LocalScale = TargetScale);

    void ScaleAllItems()
    {
        foreach (var scale in InScene.DraggableItems.Select(item => item.ScaleComponent))
        {
            // A negative X scale mirrors an item, and its sign is kept so that scaling doesn't
            // turn it round: at a target of 1.5, a mirrored item gets -1.5. Without a
            // ScaleTransform the comparison with null is false, which gives 1.
            var facing = scale.ScaleTransform?.LocalScale.X < 0f ? -1f : 1f;
            scale.SetLocalScale(TargetScale with { X = TargetScale.X * facing });
        }
    }
}
