namespace Quarn.Navigation;

public enum StartScreenPopup { None = 0, ResetConfirmation = 1 }

/// <summary>Which popup of the start screen is open, for all who show or hide with it.</summary>
public sealed class StartScreenState
{
    /// <summary>Raised at every assignment, even of the same value.</summary>
    public event Action<StartScreenPopup>? OnPopupStateChanged;

    public StartScreenPopup PopupState
    {
        get;
        set
        {
            field = value;
            OnPopupStateChanged?.Invoke(value);
        }
    }
}
