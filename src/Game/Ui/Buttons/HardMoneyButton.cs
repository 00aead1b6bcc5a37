using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Costs crystals. Without enough of them it is grey, but can be pressed all the same, and offers what is missing.</summary>
public sealed class HardMoneyButton : BaseMoneyButton
{
    private static int _lastHardCurrencyValue;

    /// <summary>Is told how much is missing, and answers whether it offered something.</summary>
    private static Func<int, bool>? _onNotEnoughHard;

    [SceneData] private bool _ignoreInsufficientBalance;

    static HardMoneyButton() => Host.AddReset(nameof(HardMoneyButton), static () => (_lastHardCurrencyValue, _onNotEnoughHard) = (0, null));

    /// <summary>Raised instead of a click that the player could not pay, with whether something was offered.</summary>
    public Listeners<bool> OnNotEnoughHard { get; } = new();

    public bool ShowHardOffer { get; set; } = true;

    /// <summary>The key of the text that tells what the price is for.</summary>
    [field: SceneData] public string LocalizationString { get; init; } = "";

    public override bool CanPress => Interactable && (_ignoreInsufficientBalance || ShowHardOffer || CurrentPrice <= _lastHardCurrencyValue);

    internal override Tint Tint => Tint.Blue;

    protected override bool IsWithinReach => CanPress && CurrentPrice <= _lastHardCurrencyValue;

    protected override string MoneyTextPattern => "<sprite=1> {0}";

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

    protected override void OnClickImpl()
    {
        if (_ignoreInsufficientBalance || !ShowHardOffer || CurrentPrice <= _lastHardCurrencyValue) base.OnClickImpl();
        else OnNotEnoughHard.Raise(_onNotEnoughHard?.Invoke((int)CurrentPrice - _lastHardCurrencyValue) ?? false);
    }
}
