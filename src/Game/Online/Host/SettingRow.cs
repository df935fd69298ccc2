using System.Text.Json;

namespace Quarn.Bramkit;

/// <summary>One row of the settings page, which keeps its preference as the grown-up has set it.</summary>
public abstract class SettingRow : Component
{
    [Authored] public VornTextView Label = null!;

    protected string Key { get; private set; } = "";

    public void Show(string key, JsonElement defaultValue)
    {
        Key = key;
        Label.Text = LabelText;
        if (Locale.IsCurrentLanguageRTL()) TurnRound();
        ShowStored(defaultValue);
    }

    protected string LabelText => $"SETTING_{Key}";

    /// <summary>Lays the row out from right to left.</summary>
    protected virtual void TurnRound() => Mirror(Label);

    protected static void Mirror(VornView view)
    {
        view.Anchor = view.Anchor.Mirrored;
        view.SetUIPositionX(-view.GetUIPosition().X);
    }

    protected abstract void ShowStored(JsonElement defaultValue);
}

/// <summary>A switch that a tap anywhere on its row throws.</summary>
public sealed class ToggleSettingRow : SettingRow
{
    const float SecondsToSlide = 0.15f;

    [Authored] public VornView Switch = null!;
    [Authored] public Node Knob = null!;
    [Authored] public float KnobTravel;
    [Authored] public Renderer Track = null!;
    [Authored] public Color OnColor;
    [Authored] public Color OffColor;
    [Authored] public Node Tick = null!;
    [Authored] public SoundClip? OnSound;
    [Authored] public SoundClip? OffSound;

    [Reported] public bool IsOn { get; private set; }

    protected override void ShowStored(JsonElement defaultValue)
    {
        Slide(Game.Preferences.GetInt(Key, defaultValue.GetBoolean() ? 1 : 0) != 0).Finish();
        Node.Need<VornButton>().Tapped += Toggle;
    }

    protected override void TurnRound()
    {
        base.TurnRound();
        Mirror(Switch);
        KnobTravel = -KnobTravel;
    }

    void Toggle()
    {
        Slide(!IsOn);
        Game.Preferences.Set(Key, IsOn ? 1 : 0);
        AudioManager.Play(IsOn ? OnSound : OffSound);
    }

    Tween Slide(bool isOn)
    {
        IsOn = isOn;
        Track.Color = isOn ? OnColor : OffColor;
        Tick.Active = isOn;
        return Knob.TweenLocalX(isOn ? KnobTravel : -KnobTravel, SecondsToSlide);
    }
}

/// <summary>A line to type in. What stands in it counts, with or without Return.</summary>
public class TextSettingRow : SettingRow
{
    [Authored] public VornTextInputView Field = null!;

    /// <summary>The text as it is kept; null if it is refused, and the old one stays.</summary>
    protected virtual string? Accepted => Field.Text.Trim();

    protected override void ShowStored(JsonElement defaultValue)
    {
        Field.Text = Game.Preferences.GetText(Key, defaultValue.GetString() ?? "");
        Field.OnSubmit += (field, typed) => field.Text = Accepted ?? typed;
    }

    protected override void Removed()
    {
        if (Accepted is { } text) Game.Preferences.Set(Key, text);
    }
}

/// <summary>The address of the game's server. What can be none is refused in words while it is being typed.</summary>
public sealed class AddressSettingRow : TextSettingRow, IUpdate
{
    [Authored] public VornTextTemplate RefusalStyle = null!;

    VornTextTemplate? labelStyle;

    protected override string? Accepted =>
        Field.Text.Trim() is "" ? "" : Network.ParseTypedAddress(Field.Text)?.OriginalString;

    public void Update(float dt)
    {
        labelStyle ??= Label.TextTemplate;
        var isRefused = Accepted is null;
        Label.Text = isRefused ? "SETTING_address_refused" : LabelText;
        Label.TextTemplate = isRefused ? RefusalStyle : labelStyle;
    }
}
