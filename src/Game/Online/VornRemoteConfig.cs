using System.Globalization;

namespace Quarn.Online;

public enum VornConfigType { String, Boolean, Number }

/// <summary>A remote value of the product, and what it is until the host says otherwise.</summary>
public readonly record struct VornRemoteConfig(
    [property: Authored] string Key,
    [property: Authored] VornConfigType Type,
    [property: Authored] string DefaultValue)
{
    public object Value => Type switch
    {
        VornConfigType.Boolean => bool.Parse(DefaultValue),
        VornConfigType.Number => double.Parse(DefaultValue, CultureInfo.InvariantCulture),
        _ => DefaultValue,
    };
}
