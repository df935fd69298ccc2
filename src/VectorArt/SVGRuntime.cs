namespace Quarn.VectorArt;

/// <summary>Gives one running game its drawings. Two bundles are held at a time: the shared one and the last other.</summary>
/// <param name="openBundle">Opens "NAME.svgbundle" for a bundle's name; null when there is no such file.</param>
/// <param name="logError">Hears why a bundle could not be loaded.</param>
public sealed class SVGRuntime(Func<string, SvgBundle?> openBundle, Action<string> logError)
{
    public const string SharedBundle = "Playset";
    public const int BundleSlotCount = 2;

    /// <inheritdoc cref="SVGHardwareSettings.ZOffset"/>
    public const float ZOffset = SVGHardwareSettings.ZOffset;

    readonly (string? Name, SvgBundle? Bundle)[] slots = new (string?, SvgBundle?)[BundleSlotCount];

    /// <summary>0 for the shared bundle, 1 for every other, -1 for no name.</summary>
    public static int GetBundleSlot(string? bundleName) => bundleName switch
    {
        null or "" => -1,
        SharedBundle => 0,
        _ => 1,
    };

    /// <summary>Makes sure that the bundle is in its slot. When it can't be read, the slot keeps what it held.</summary>
    public SvgBundle? LoadBundle(string? bundleName)
    {
        if (string.IsNullOrEmpty(bundleName)) return null;

        ref var slot = ref slots[GetBundleSlot(bundleName)];
        if (slot.Name == bundleName) return slot.Bundle;

        var bundle = Open(bundleName);
        if (bundle != null) slot = (bundleName, bundle);
        return bundle;
    }

    public void UnloadBundleInSlot(int slotIndex) => slots[slotIndex] = default;

    /// <summary>The triangles of a drawing, loading its bundle if need be; null when either is missing.</summary>
    public CompiledDrawing? ConvertToMeshFromBundle(string? bundleName, uint filenameCRC32, SVGToleranceLevel toleranceLevel) =>
        LoadBundle(bundleName)?.Read(filenameCRC32, toleranceLevel);

    SvgBundle? Open(string bundleName)
    {
        try
        {
            return openBundle(bundleName) ?? throw new FileNotFoundException("There is no such file.");
        }
        catch (Exception error) when (error is IOException or InvalidDataException)
        {
            logError($"{bundleName}{SvgBundle.Extension} could not be read. {error.Message}");
            return null;
        }
    }
}
