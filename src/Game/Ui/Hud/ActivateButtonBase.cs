using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Something in the HUD that its owner shows, hides and locks.</summary>
public abstract class ActivateButtonBase : Component, IHudPart
{
    /// <summary>Called once, when the HUD is made.</summary>
    public abstract void Initialize();

    public abstract void SetInteractable(bool value);

    public void SetVisible(bool value) => Object.SetActive(value);
}
