/*
 * Leaves a written trace of an object tree at save time, so that a failed load can print it.
 * OnSaveHierarchyDebug stores the tree and the ids through Diagnostics, and OnLoadHierarchyCrash
 * reads them back and throws. The two meet through Key, so the container's Id must be the same at
 * both times.
 */
using System.Diagnostics.CodeAnalysis;
using System.Text;
using System.Text.Json;

namespace Quarn.Qa;

/// <summary>Notes how a thing was saved to the sidewalk, for when it cannot be loaded. Nothing calls it before a hunt.</summary>
[MadeByCode]
public sealed class InstantiatedItemInSidewalkCrashHunter : Component
{
    const string KeyPrefix = "instantiated_item_sidewalk/";

    static readonly JsonSerializerOptions Indented = new() { WriteIndented = true };

    string Key => KeyPrefix + Node.Need<ComponentContainer>().Id;

    public void OnSaveHierarchyDebug(string storeTitle, Node top, IEnumerable<IDcomponent> ids)
    {
        if (storeTitle != PlaysetPlugin.SideWalkTitle) return;

        var text = new StringBuilder();
        AppendHierarchy(top, text, "");
        Diagnostics.SaveDiagnosticsString(Key, $"Object Hierarchy:\n{text}\n{JsonSerializer.Serialize(ids, Indented)}");
    }

    [DoesNotReturn]
    public void OnLoadHierarchyCrash(string errorMessage) => throw new InvalidDataException(
        Diagnostics.TryGetDiagnosticsString(Key, out var notes)
            ? $"{errorMessage}\nDIAGNOSTICS:\n{JsonSerializer.Serialize(notes, Indented)}"
            : $"{errorMessage}\n DIAGNOSTICS UNAVAILABLE");

    void AppendHierarchy(Node node, StringBuilder text, string indent)
    {
        text.Append($"{indent}{node.Name}{(node == Node ? " (this)" : "")}\n");
        foreach (var child in node.Children) AppendHierarchy(child, text, $"{indent} ");
        // A missing container or Id returns here as well; only an Id whose OriginalScene is null
        // or empty is reported. Children were visited first, so reports come from the leaves
        // upwards.
        if (node.Get<ComponentContainer>()?.Id is not { OriginalScene: null or "" } id) return;

        ErrorHandlingUtils.SendDiagnosticsEvent(
            "Saved CC with nulled ID", $"Hierarchy: \n{node.Path}", new InvalidDataException($"Faulty ID: {id}"));
    }
}
