using Velmora.Engine;

namespace Velmora.Game;

/// <summary>
/// Costs crystals. Who has too few sees it grey like any other price, but may press it all the same, and is offered what is missing. When it
/// comes to lie under the mouse by itself, it is deaf at first, and then tells its price before it takes anything.
/// </summary>
public sealed class HardMoneyButton : BaseMoneyButton
{
    private static int _lastHardCurrencyValue;

    /// <summary>Is told how much is missing, and answers whether it offered something.</summary>
    private static Func<int, bool>? _onNotEnoughHard;

    [SceneData] private bool _ignoreInsufficientBalance;

    private SecondThoughts? _thoughts;
    private double _asksUntil = double.NegativeInfinity;

    /// <summary>What it cost when the player last wanted it, and when that was.</summary>
    private (double Price, double At)? _wanted;

    static HardMoneyButton() => Host.AddReset(nameof(HardMoneyButton), static () => (_lastHardCurrencyValue, _onNotEnoughHard) = (0, null));

    /// <summary>Raised instead of a click that the player could not pay, with whether something was offered.</summary>
    public Listeners<bool> OnNotEnoughHard { get; } = new();

    public bool ShowHardOffer { get; set; } = true;

    /// <summary>The key of the text that tells what the price is for.</summary>
    [field: SceneData] public string LocalizationString { get; init; } = "";

    public override bool CanPress => Interactable && (_ignoreInsufficientBalance || ShowHardOffer || CurrentPrice <= _lastHardCurrencyValue);

    public override bool IsDeaf => base.IsDeaf || !Arrival.IsOver || _thoughts is { AreBeingRead: true };

    internal override Tint Tint => Tint.Blue;

    protected override bool IsWithinReach => CanPress && CurrentPrice <= _lastHardCurrencyValue;

    protected override string MoneyTextPattern => "<sprite=1> {0}";

    private PriceArrival Arrival => field ??= new(this);

    /// <summary>He has clicked here before, and the mouse has stayed: he wants one more, or has just got what was missing.</summary>
    private bool IsWantedAgain => _wanted is { } last && last.Price == CurrentPrice && !QuietMoment.HasMouseMovedSince(last.At);

    /// <summary>The click may be meant for what stood there before.</summary>
    private bool AsksFirst => CurrentPrice > 0 && (Clock.RealTime <= _asksUntil || (Arrival.IsUnsought && !IsWantedAgain));

    public static void OnHardCurrencyChanged(int value)
    {
        _lastHardCurrencyValue = value;
        UpdateAll<HardMoneyButton>();
    }

    public static void SetOnNotEnoughHard(Func<int, bool> handler) => _onNotEnoughHard = handler;

    /// <param name="moneyText">Shown instead of the price, unless it is empty.</param>
    public override void SetPrice(double value, string moneyText = "")
    {
        base.SetPrice(value);
        if (value == 0 && moneyText.Length == 0) Look?.Label.Say("offer.free");
        else SetText(moneyText.Length > 0 ? moneyText : string.Format(MoneyTextPattern, Utils.ShortPrice(value)));
    }

    /// <summary>Something that cost no crystals has just stood in its place: the first click only tells the price.</summary>
    /// <param name="seconds">For which a click may still be meant for that.</param>
    public void AskFirst(double seconds) => _asksUntil = Clock.RealTime + seconds;

    public void SetIgnoreInsufficientBalance(bool state)
    {
        _ignoreInsufficientBalance = state;
        UpdateInteractable();
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        if (DescriptionText is { } text && LocalizationString.Length > 0) text.Say(LocalizationString);
    }

    protected override void OnEnable() => Arrival.Expect();

    protected override void OnFrame() => Arrival.Follow();

    protected override void OnClickImpl()
    {
        if (_ignoreInsufficientBalance || !ShowHardOffer) base.OnClickImpl();
        else if (CurrentPrice <= _lastHardCurrencyValue) BuyOrAsk();
        else
        {
            NoteWish();
            OnNotEnoughHard.Raise(_onNotEnoughHard?.Invoke((int)CurrentPrice - _lastHardCurrencyValue) ?? false);
        }
    }

    private void BuyOrAsk()
    {
        if (!AsksFirst)
        {
            NoteWish();
            base.OnClickImpl();
            return;
        }
        _asksUntil = double.NegativeInfinity;
        Arrival.Introduce();
        _thoughts ??= new(TooltipButton.Hint(Area.On(Object, Object.GetAbove<Area>()!.Theme), default));
        _thoughts.Raise(Phrase.Of("costs.UI", Price.Hard(CurrentPrice)));
    }

    private void NoteWish() => _wanted = (CurrentPrice, Clock.RealTime);
}
