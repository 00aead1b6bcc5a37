using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Greets a player who comes back, and offers what the factory has earned in the meantime.</summary>
[Window]
public partial class WelcomeDialogView : WelcomeDialogViewBase
{
    /// <summary>Longer limits are shown as endless, longer absences not at all.</summary>
    private const long LongestLimit = 1000 * 60 * 60, LongestAbsence = 90 * 24 * 60 * 60;

    /// <summary>Seconds beyond the limit that nobody is told of.</summary>
    private const int Tolerance = 60;

    private Action? _backButtonAction;
    private Phrase _tripling;
    private int _price;

    public override void Initialize()
    {
        ViewHolder.AddView(this, 0);
        if (IsOfTheCity) ViewHolder.AddView(typeof(WelcomeDialogViewBase), this, 0);
        RewardIncrease(false, IncreaseType.Simple);
        // Nobody should watch an advert for a reward that is just being taken.
        SetOnCloseCalledCallBack(() => SetButtonsActive(false));
    }

    public override void ProcessBackButtonPressed()
    {
        if (!ViewHolder.AdActive) _backButtonAction?.Invoke();
    }

    /// <summary>Where earnings are taken off, the reward grows by more than it is taken, so the buttons tell amounts.</summary>
    public override void ShowOffer(Func<int, double> reward)
    {
        var (plain, doubled, tripled) = (reward(1), reward(2), reward(3));
        bool isWhole = doubled == 2 * plain;
        SetReceivedCurrency(plain > 0 ? plain : doubled);
        _x2Button.SetText(isWhole ? "get2.back.window" : Phrase.Plain(Money.Of(Looks.Coin, doubled)));
        _tripling = isWhole ? "get3.back.window" : Phrase.Plain(Money.Of(Looks.Coin, tripled));
        NamePrice();
        if (plain == 0) _absenceText.Say("earned.back.window");
        _acceptButton.Say(plain > 0 ? "collect.back.window" : "later.investor");
        _acceptButton.Look.Tint = plain > 0 ? Tint.Green : Tint.White;
    }

    public override void SetReceivedCurrency(double amount) => _amountText.Text = Utils.ShortString(amount);

    public override void SetTime(long absentSeconds, long limitSeconds, double earnedShare)
    {
        var absence = Phrase.Time(absentSeconds, units: 4);
        var limit = limitSeconds > LongestLimit ? Phrase.Plain("∞") : Phrase.Time(limitSeconds, TimeFormatter.TimeType.Hours);
        string key = absentSeconds < limitSeconds + Tolerance
            ? $"offline.description.{Looks.Window}" : $"offline.description_overflow.{Looks.Window}";
        _absenceText.Say(absentSeconds < LongestAbsence ? Phrase.Of(key, absence, limit, (int)Math.Round(100 * earnedShare)) : default);
        _timeBar.Show(limitSeconds > 0 ? Math.Clamp((float)absentSeconds / limitSeconds, 0, 1) : 1);
        _timeBar.Label.Say(Phrase.Plain("{0}/{1}", absence, limit));
    }

    public override void SetAcceptCallBack(Action callBack)
    {
        _backButtonAction = () =>
        {
            callBack();
            Close();
        };
        _acceptButton.Clicked.Add(_backButtonAction);
    }

    public override void SetMultiplyCallBacks(bool isPark, Action callBack2, Action callBack3)
    {
        string action = isPark ? "comeback park" : "comeback";
        _x2Button.SetWatchAdListener(new AdInfo(AdInfo.AdType.Rewarded, action, action, action, AdTypeRequired: true), result =>
        {
            Log.EmptyTraceLog($"Welcome reward advert: {result}");
            if (result != AdWatchResult.NotWatched) callBack2();
        });
        _x3Button.onClick.Add(callBack3);
        _vipX3Button.onClick.Add(callBack3);
    }

    public override void SetButtonsActive(bool value)
    {
        _acceptButton.Interactable = value;
        foreach (var button in (BaseButton[])[_x2Button, _x3Button, _vipX3Button]) button.Interactable = value;
    }

    /// <summary>The buttons themselves compare the price with the balance.</summary>
    public override void SetX3Price(int price, bool interactable)
    {
        _price = price;
        foreach (var button in TriplingButtons) button.SetPrice(price);
        NamePrice();
    }

    public override void RewardIncrease(bool value, IncreaseType increaseType) { }

    private HardMoneyButton[] TriplingButtons => [_x3Button, _vipX3Button];

    private void NamePrice()
    {
        foreach (var button in TriplingButtons) button.ActualButton!.Say(Phrase.Plain("{0}  {1}", Money.Of("currency/hard", $"{_price}"), _tripling));
    }

    /// <summary>The city's rules take it for their own window.</summary>
    protected virtual bool IsOfTheCity => true;

    // ---------- who works at night ----------

    /// <param name="use">What he does beside working at night.</param>
    public void ShowManager(string portrait, Phrase name, Phrase use = default)
    {
        _managerTile.Object.Children[0].Get<Image>()!.Sprite = Sprites.Get(portrait);
        _managerName.Say(name);
        _managerUse.Say(use);
        _managerUse.Object.SetActive(!use.IsEmpty);
    }

    /// <summary>The button in the city of an event leads to the event's own offer.</summary>
    public void SetBuyManagerCallBack(Action callBack) => _hireButton.Clicked.Add(callBack);

    public void SetBuyManagerOfferID(string id) => _realMoneyHireButton.SetOfferId(id);

    public override void SetManagerBought(bool value, bool isInEventCity, int eventMod)
    {
        _hireButton.Object.SetActive(isInEventCity && !value);
        _realMoneyHireButton.Object.SetActive(!isInEventCity && !value);
        _managerHiredText.Object.SetActive(value);
        _timeLimitText.Say(isInEventCity ? Phrase.Of("StartOfferEvents.offline.tooltip", eventMod)
            : value ? Looks.ManagerHired
            : Looks.ManagerOffered);
    }

    // ---------- the VIP club ----------

    /// <summary>A member without adverts gets no button to double, only the one that triples for crystals.</summary>
    public override void SetVipClubBought(bool value, bool isEventCityOrPark, VipClubType type)
    {
        bool isVip = value && type != VipClubType.Tickets;
        _x2Button.Object.SetActive(!isVip);
        _x3Button.Object.SetActive(!isVip);
        _vipX3Button.Object.SetActive(isVip);
        _vipClub.SetActive(!value && !isEventCityOrPark);
    }
}
