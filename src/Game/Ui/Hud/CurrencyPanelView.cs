using Velmora.Engine;

namespace Velmora.Game;

/// <summary>The player's money over the location; the rest of it lies in a menu.</summary>
public sealed partial class CurrencyPanelView : Component, ILayout
{
    private TextLabel _softText = null!, _hardText = null!, _managerCoinText = null!, _medalText = null!, _ticketsText = null!;
    private Button _softCurrencyAddButton = null!, _hardCurrencyAddButton = null!;

    public void SetSoftValue(string value) => _softText.Text = value;

    public void SetHardValue(string value) => _hardText.Text = value;

    public void SetManagerPointsValue(string value) => _managerCoinText.Text = value;

    public void SetMedalValue(string value) => _medalText.Text = value;

    public void SetTicketsValue(string value) => _ticketsText.Text = value;

    public void SetSoftCurrencyAddButtonCallback(Action callback) => _softCurrencyAddButton.Clicked.Add(callback);

    public void SetHardCurrencyAddButtonCallback(Action callback) => _hardCurrencyAddButton.Clicked.Add(callback);

    protected override void OnCreate() => ViewHolder.AddView(this, 0);
}
