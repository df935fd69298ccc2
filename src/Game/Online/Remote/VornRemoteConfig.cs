using System.Globalization;

namespace Quarn.Online;

public enum VornConfigType { String, Boolean, Number }

/// <summary>A remote value of the product, and what it is until the host says otherwise.</summary>
public readonly record struct VornRemoteConfig(
    [property: Authored] string Key,
    [property: Authored] VornConfigType Type,
    [property: Authored] string DefaultValue)
{
    /// <summary>A bool, a double or a string, by the entry's type. Nonsense is false or 0.</summary>
    public object Parse(string text) => Type switch
    {
        VornConfigType.Boolean => bool.TryParse(text, out var truth) ? truth : int.TryParse(text, out var digit) && digit == 1,
        VornConfigType.Number => double.TryParse(text, CultureInfo.InvariantCulture, out var number) ? number : 0d,
        _ => text,
    };
}

/// <summary>The day of the year from which a remote key is on, until the next season begins.</summary>
public readonly record struct SeasonStart(
    [property: Authored] string Key,
    [property: Authored] int Month,
    [property: Authored] int Day);

/// <summary>A remote key that is on during one day of each week.</summary>
public readonly record struct WeekdayKey([property: Authored] string Key, [property: Authored] DayOfWeek Day);
