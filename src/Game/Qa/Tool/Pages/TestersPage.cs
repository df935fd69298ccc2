/*
 * Offers a log test anywhere, and switches for tester components that are found in the active
 * scene. Build searches for each one through Find and leaves out the control of any that is
 * absent. The button to the Playroom appears only when another scene is open.
 */
namespace Quarn.Qa;

/// <summary>The page that works the testers. Those of faces, keypad and drawing stand in the Playroom.</summary>
public sealed class TestersPage : QAPage
{
    const string RoomTitle = "Playroom";

    readonly QAConsoleTester console = new();

    protected override void Build(QAHelper list)
    {
        list.Heading("Log");
        list.QAButton("Write three test messages", console.CreateLog);

        list.Heading($"In the {RoomTitle}");
        if (PlaysetPlugin.CurrentSceneName != RoomTitle)
            list.QAButton($"To the {RoomTitle}", () => SceneExit.EnterAsFromMap(RoomTitle), ToolColors.Cyan);
        AddSwitch<FacialExpressionTester>(list, "Test faces");
        AddSwitch<TestParentalLock>(list, "Test the keypad");
        if (Find<DrawSurfaceDebugger>() is { } debugger) list.QAButton("Paint the debug pixel", debugger.DrawColorAtUV);
    }

    /// <summary>
    /// Inactive nodes are searched too, or a tester that is switched off could not be found and
    /// switched on again. Roots without a T yield null, which OfType drops.
    /// </summary>
    static T? Find<T>() where T : Component =>
        Game.Scenes.Active.Roots.Select(root => root.GetInChildren<T>(includeInactive: true)).OfType<T>().FirstOrDefault();

    static void AddSwitch<T>(QAHelper list, string label) where T : Component
    {
        // The tester is captured when the page is built, while the highlight reads its state anew
        // at each update.
        if (Find<T>() is { } tester) list.QAButton(label, () => tester.On = !tester.On).ChosenWhile(() => tester.On);
    }
}
