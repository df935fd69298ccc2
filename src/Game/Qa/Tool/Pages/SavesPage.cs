/*
 * Shows either the list of saves on the server or the details of one, depending on whether an
 * entry is selected. Select is the one place that changes the selection, and it rebuilds the page
 * at once. Requests are routines of SaveServerClient, run by the tool. When the client's list
 * changes, its event clears the selection, so switching the address, refreshing or removing leads
 * back to the list, while loading a save leaves the details open.
 */
using System.Globalization;

namespace Quarn.Qa;

/// <summary>The page of saved worlds. A tap on one only shows what it is; restoring takes a second tap there.</summary>
public sealed class SavesPage : QAPage
{
    readonly SaveServerClient client = new();
    VornTextInputView? titleField;
    SaveEntry? selected;

    /// <summary>
    /// Clearing the selection matters because the selected entry may be missing from the new list.
    /// </summary>
    protected override void Created() => client.Changed += () => Select(null);

    protected override void Build(QAHelper list)
    {
        if (selected is null) BuildList(list);
        else BuildInfoPanel(list, selected);
    }

    void BuildList(QAHelper list)
    {
        list.Heading("Save & Load savefiles");
        list.QAButton("Save URL", client.SwitchAddress, ToolColors.Cyan).Reads(() => $"Save URL: {client.Address}");
        // Read before the next line replaces the field; otherwise a title being typed would be
        // lost with each rebuild.
        var typed = titleField?.Text ?? "";
        titleField = list.QAInputField("Input Save Title");
        titleField.Text = typed;
        list.Row(2);
        // The title is read at the tap, so text that was typed but not submitted counts too.
        list.QAButton("Save states", () => Tool.Run(SaveToServer(titleField.Text)), ToolColors.Cyan);
        list.QAButton("Refresh list", () => Tool.Run(client.LoadListOfSavesFromServerRoutine()), ToolColors.Cyan);
        list.Row(1);
        list.QAText("Status", () => client.Status);

        list.Row([3f, 2.4f]);
        foreach (var save in client.Saves)
        {
            list.QAButton(save.Title ?? "", () => Select(save), ToolColors.Green);
            list.QAText($"ID: \"{save.Id}\"\nSave version: {save.BinaryVersionNumber}");
        }
    }

    void BuildInfoPanel(QAHelper list, SaveEntry save)
    {
        list.Heading(save.Title ?? "");
        list.QAText(save.LocalTime.ToString("HH:mm:ss, d MMM", CultureInfo.InvariantCulture));
        list.QAText(save.AppTitle ?? "");
        list.QAText($"Apps In-Sync: {string.Join(", ", save.Apps?.Select(app => app?.Title) ?? [])}");
        var versions = $"\"{save.BuildVersion}\" != \"{WorldBundle.BuildVersion}\"";
        if (save.IsCompatible) list.QAText("Loading replaces all places, avatars and gifts here.");
        else list.QAText($"Warning! NOT compatible. ({versions})", ToolColors.RedInk);

        list.Row(3);
        list.QAButton("Back to the list", () => Select(null));
        list.QAButton("Remove", () => Tool.Run(client.RemoveFromServerRoutine(save.Id)), ToolColors.Red);
        // The button stays visible but dead for a save whose build version differs from this
        // game's, even slightly.
        list.QAButton("Load", () => Tool.Run(client.LoadSaveFromServer(save.Id)), ToolColors.Green)
            .OnlyWhile(() => save.IsCompatible);
        list.Row(1);
        list.QAText("Status", () => client.Status);
    }

    IEnumerator<Wait> SaveToServer(string title)
    {
        // Waits for the upload to end, so that the list asked for next can hold the new save. The
        // list is fetched only if there are active state files; without them there may have been
        // nothing to upload.
        yield return Tool.Run(client.SaveToServerRoutine(title));
        if (Game.Platform.Data.List(FilePaths.ActiveStates) is not []) Tool.Run(client.LoadListOfSavesFromServerRoutine());
    }

    void Select(SaveEntry? save)
    {
        selected = save;
        Rebuild();
    }
}
