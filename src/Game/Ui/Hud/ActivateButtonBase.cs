using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Something in the HUD that its owner shows, hides and locks.</summary>
public abstract class ActivateButtonBase : Component, IHudPart, IHudArrival
{
    private bool _isHeldBack;

    public bool IsWanted { get; private set; } = true;

    Component IHudArrival.View => this;

    bool IHudArrival.IsHeldBack
    {
        set
        {
            _isHeldBack = value;
            SetVisible(IsWanted);
        }
    }

    /// <summary>Called once, when the HUD is made.</summary>
    public abstract void Initialize();

    public abstract void SetInteractable(bool value);

    public void SetVisible(bool value)
    {
        IsWanted = value;
        Object.SetActive(value && !_isHeldBack);
    }
}
