namespace Quarn.Core;

/// <summary>Templates that code makes things from, whatever the place.</summary>
public sealed class SharedTemplateReferences : Asset
{
    /// <summary>The holder of a stack of slices.</summary>
    [Authored] public Template? StaticSliceComboTemplateReference;

    public static SharedTemplateReferences GetSharedInstance() =>
        Game.Content.Settings<SharedTemplateReferences>("Data/SharedTemplateReferences");
}
