using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Greets a player who comes back, and offers what the factory has earned in the meantime.</summary>
[Window]
public partial class WelcomeDialogView : WelcomeDialogViewBase
{
    /// <summary>Longer limits are shown as endless, longer absences not at all.</summary>
    private const long LongestLimit = 1000 * 60 * 60, LongestAbsence = 90 * 24 * 60 * 60;

    /// <summary>Seconds beyond the limit that are not told.</summary>
    private const int Tolerance = 60;

    private Action? _backButtonAction;

    public override void Initialize()
    {
        ViewHolder.AddView(this, 0);
        if (IsOfTheCity) ViewHolder.AddView(typeof(WelcomeDialogViewBase), this, 0);
        RewardIncrease(false, IncreaseType.Simple);
        // No advert should be watched for a reward that is just being taken.
        SetOnCloseCalledCallBack(() => SetButtonsActive(false));
    }

    public override void ProcessBackButtonPressed()
    {
        if (IsSeen && !ViewHolder.AdActive) _backButtonAction?.Invoke();
    }

    public override void SetReceivedCurrency(double amount) => _amountText.Text = Utils.ShortString(amount);

    public override void SetTime(long absentSeconds, long limitSeconds)
    {
        var absence = Phrase.Time(absentSeconds, units: 4);
        var limit = limitSeconds > LongestLimit ? Phrase.Plain("∞") : Phrase.Time(limitSeconds, TimeFormatter.TimeType.Hours);
        string key = absentSeconds < limitSeconds + Tolerance
            ? $"offline.description.{Looks.Window}" : $"offline.description_overflow.{Looks.Window}";
        _absenceText.Say(absentSeconds < LongestAbsence ? Phrase.Of(key, absence, limit) : default);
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
        foreach (var button in (HardMoneyButton[])[_x3Button, _vipX3Button])
        {
            button.SetPrice(price);
            button.ActualButton!.Say(Phrase.Plain("{0}  {1}", Money.Of("currency/hard", $"{price}"), Phrase.Of("get3.back.window")));
        }
    }

    public override void RewardIncrease(bool value, IncreaseType increaseType) { }

    /// <summary>The city's rules take it for their own window.</summary>
    protected virtual bool IsOfTheCity => true;

    // ---------- who works at night ----------

    public void ShowManager(string portrait, Phrase name)
    {
        _managerTile.Object.Children[0].Get<Image>()!.Sprite = Sprites.Get(portrait);
        _managerName.Say(name);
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
