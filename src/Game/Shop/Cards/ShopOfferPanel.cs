using Velmora.Engine;

namespace Velmora.Game;

/// <summary>An offer in the shop's window.</summary>
public abstract class ShopOfferPanel : Component
{
    public bool IsShown => Object.ActiveSelf;

    public void SetVisible(bool value) => Object.SetActive(value);
}
