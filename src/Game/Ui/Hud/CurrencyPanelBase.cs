using Velmora.Engine;

namespace Velmora.Game;

/// <summary>The player's money over the location, as those know it who keep a currency or sell one. All amounts come as finished texts.</summary>
public abstract class CurrencyPanelBase : Component
{
    public abstract void SetSoftValue(string value);

    public abstract void SetParkSoftValue(string value);

    public abstract void SetHardValue(string value);

    public abstract void SetManagerPointsValue(string value);

    public abstract void SetMedalValue(string value);

    public abstract void SetMiniGameTiketsAmount(string value);

    public abstract void SetLocation(GameLocation location);

    public abstract void SetSoftCurrencyAddButtonCallback(Action callback);

    public abstract void SetHardCurrencyAddButtonCallback(Action callback);

    public abstract void SetManagerCoinsAddButtonCallback(Action callback);

    public abstract void SetParkSoftCurrencyAddButtonCallback(Action callback);

    public abstract void SetAdCouponsAddButtonCallback(Action callback);

    public abstract void SetDicesAddButtonCallback(Action callback);

    public abstract void SetMoveToMiniGameButtonCallback(Action callback);
}
