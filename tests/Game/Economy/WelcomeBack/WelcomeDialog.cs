using Velmora.Engine;

namespace Velmora.Game.Tests;

/// <summary>Shows nothing, and is pressed by tests.</summary>
internal sealed class WelcomeDialog : WelcomeDialogViewBase
{
    private Action _accept = null!, _multiply2 = null!, _multiply3 = null!;

    public double Amount { get; private set; }

    /// <summary>Null while the window is closed.</summary>
    public double? Offered => Activated ? Amount : null;

    /// <summary>Puts it into the scene, closed.</summary>
    public static WelcomeDialog Put(TestHost host)
    {
        var made = new SceneObject("dialog");
        made.SetActive(false);
        var dialog = made.Add<WelcomeDialog>();
        host.Add(made);
        return dialog;
    }

    public override void Initialize() { }

    public void Accept()
    {
        _accept();
        Close();
    }

    public void WatchAdvert() => _multiply2();

    public void PayCrystals() => _multiply3();

    public override void SetReceivedCurrency(double amount) => Amount = amount;

    public override void SetTime(long absentSeconds, long limitSeconds) { }

    public override void SetAcceptCallBack(Action callBack) => _accept = callBack;

    public override void SetMultiplyCallBacks(bool isPark, Action callBack2, Action callBack3) => (_multiply2, _multiply3) = (callBack2, callBack3);

    public override void SetButtonsActive(bool value) { }

    public override void SetX3Price(int price, bool interactable) { }

    public override void SetManagerBought(bool value, bool isInEventCity, int eventMod) { }

    public override void RewardIncrease(bool value, IncreaseType increaseType) { }

    public override void SetVipClubBought(bool value, bool isEventCityOrPark, VipClubType type) { }

    protected override void OnCreate() => ViewHolder.AddView(typeof(WelcomeDialogViewBase), this, 0);
}
