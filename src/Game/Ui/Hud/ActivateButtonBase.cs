using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Something in the HUD that its holder shows, hides and locks.</summary>
public abstract class ActivateButtonBase : Component
{
    /// <summary>Its holder may show it.</summary>
    public bool CanBeEnabled { get; protected set; } = true;

    /// <summary>Called once, when the HUD is made.</summary>
    public abstract void Initialize();

    public abstract void SetInteractable(bool value);

    public void SetActive(bool value) => Object.SetActive(value);

    /// <summary>Shows or hides it, and lets its holder show it or not.</summary>
    public void SetVisible(bool value)
    {
        CanBeEnabled = value;
        SetActive(value);
    }
}
