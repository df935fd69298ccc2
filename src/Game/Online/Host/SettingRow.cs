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
        Label.Text = $"SETTING_{key}";
        ShowStored(defaultValue);
    }

    protected abstract void ShowStored(JsonElement defaultValue);
}

/// <summary>A switch that a tap anywhere on its row throws.</summary>
public sealed class ToggleSettingRow : SettingRow
{
    const float SecondsToSlide = 0.15f;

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
public sealed class TextSettingRow : SettingRow
{
    [Authored] public VornTextInputView Field = null!;

    protected override void ShowStored(JsonElement defaultValue) =>
        Field.Text = Game.Preferences.GetText(Key, defaultValue.GetString() ?? "");

    protected override void Removed() => Game.Preferences.Set(Key, Field.Text.Trim());
}
