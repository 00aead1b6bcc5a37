using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Greets a player who comes back, and offers what the factory has earned in the meantime.</summary>
public sealed partial class WelcomeDialogView : PanelBase
{
    private TextLabel _amountText = null!, _absenceText = null!;
    private Bar _timeBar = null!;
    private Button _acceptButton = null!, _x2Button = null!, _x3Button = null!, _buyManagerButton = null!, _vipClubButton = null!;
    private Sign _vipSaleSticker = null!, _vipSaleTimerText = null!;

    public override void Initialize() => ViewHolder.AddView(this, 0);

    public void SetReceivedCurrency(string amount) => _amountText.Text = amount;

    /// <param name="share">How much of the time is used in which the factory works alone.</param>
    public void SetTime(string absence, float share, string times)
    {
        _absenceText.Text = absence;
        _timeBar.Show(share, times);
    }

    /// <param name="price">As texts write money.</param>
    public void SetX3Price(string price) => _x3Button.Get<ButtonLook>()!.Label.Text = $"{price}  {LocalizationController.Localize("get3.back.window")}";

    public void SetBuyManagerPrice(string price) => _buyManagerButton.Get<ButtonLook>()!.Label.Text = price;

    /// <summary>An empty discount means that the VIP club costs what it always does.</summary>
    public void SetVipOfferSale(string discount, string time) => (_vipSaleSticker.Text, _vipSaleTimerText.Text) = (discount, time);

    public void SetAcceptCallBack(Action callBack) => _acceptButton.Clicked.Add(() =>
    {
        callBack();
        Close();
    });

    public void SetMultiplyCallBacks(Action callBack2, Action callBack3)
    {
        _x2Button.Clicked.Add(callBack2);
        _x3Button.Clicked.Add(callBack3);
    }

    public void SetBuyManagerCallBack(Action callBack) => _buyManagerButton.Clicked.Add(callBack);

    public void VipClubButtonCallback(Action callback) => _vipClubButton.Clicked.Add(callback);
}
