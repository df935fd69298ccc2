/*
 * Turns steps in the developers' tool into robot scripts; OpenTool goes first, since Press and
 * Fill address controls under "QATool".
 */
namespace Quarn.Tests;

/// <summary>Works the developers' tool in a test's game, by its key and its buttons.</summary>
static class ToolVisit
{
    public static void OpenTool(this TestGame game, string place, string page) =>
        game.Robot.Play($"goto \"{place}\"\nkey LeftShift+F12\ntap \"Tabs/{page}\"\nwait 0.1");

    public static void Press(this TestGame game, params string[] buttons)
    {
        foreach (var button in buttons) game.Robot.Play($"tap \"QATool/{button}\"\nwait 0.1");
    }

    public static void Fill(this TestGame game, string field, string text)
    {
        // The field is emptied directly, so the typed text does not mix with an earlier search.
        Things.Find($"QATool/{field}").Need<QAInputField>().InputField.Text = "";
        game.Robot.Play($"tap \"QATool/{field}\"\ntype \"{text}\"\nkey Return");
    }

    /// <summary>
    /// Matches the template's exact name and passes over items without a template.
    /// </summary>
    public static List<Item> ItemsOf(string template) =>
        [.. Item.AllItemsInScene.Where(item => item.GetTemplate()?.Name == template)];
}
