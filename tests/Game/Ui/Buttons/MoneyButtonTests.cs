/*
 * Plays price buttons against balances: a test builds them in one row, sets prices, pushes a
 * balance through the static methods of a button's class and asks Clicks whether a press counts.
 * xUnit makes a new instance for each test, so host and row are built anew and Dispose takes the
 * host down afterwards.
 */
using Velmora.Engine;

namespace Velmora.Game.Tests;

public sealed class MoneyButtonTests : IDisposable
{
    private readonly TestHost _host = new();
    private readonly Area _area;

    public MoneyButtonTests() => _area = _host.AddCanvas().Row().At(0, 0);

    public void Dispose() => _host.Dispose();

    [Fact]
    public void A_price_can_be_paid_as_soon_as_the_balance_of_its_own_currency_reaches_it()
    {
        var (soft, park) = (_area.Price<SoftMoneyButton>(), _area.Price<ParkSoftMoneyButton>());
        soft.SetPrice(1500);
        park.SetPrice(1500);
        Assert.Equal((0, 0), (Clicks(soft), Clicks(park)));

        SoftMoneyButton.OnSoftCurrencyChanged(1500);
        Assert.Equal((1, 0), (Clicks(soft), Clicks(park)));
        ParkSoftMoneyButton.OnParkSoftCurrencyChanged(1500);
        // A tenth below the price already refuses the click, so the balance is compared unrounded.
        SoftMoneyButton.OnSoftCurrencyChanged(1499.9);
        Assert.Equal((0, 1), (Clicks(soft), Clicks(park)));
        soft.SetPrice(0);
        SoftMoneyButton.OnSoftCurrencyChanged(0);
        Assert.Equal(1, Clicks(soft));
    }

    [Theory]
    [InlineData(CityEventType.None, "<sprite=\"CurrencySpriteAtlas\" index=0>1.5k")]
    [InlineData(CityEventType.Asia, "<sprite=\"CurrencySpriteAtlas.Asia\" index=0>1.5k")]
    public void A_price_shows_the_coins_of_the_city(CityEventType city, string text)
    {
        SoftMoneyButton.SetCurrentCityEvent(city);
        var price = _area.Price<SoftMoneyButton>();
        price.SetPrice(1500);
        Assert.Equal(text, price.Get<ButtonLook>()!.Label.Text);
    }

    [Fact]
    public void Who_has_too_few_crystals_is_offered_those_that_are_missing()
    {
        var (offered, told) = (0, false);
        var price = _area.Price<HardMoneyButton>();
        HardMoneyButton.SetOnNotEnoughHard(missing => (offered = missing) > 0);
        price.OnNotEnoughHard.Add(shown => told = shown);
        HardMoneyButton.OnHardCurrencyChanged(30);
        price.SetPrice(90);
        // The tuple is evaluated from left to right, so the click comes first and fills the other
        // values: 90 - 30 = 60 crystals are missing, and the callback's answer, 60 > 0, reaches
        // the listener as true.
        Assert.Equal((0, 60, true, Sprites.Get("button/grey")), (Clicks(price), offered, told, price.ActualButton!.Face!.Sprite));

        price.ShowHardOffer = false;
        price.UpdateInteractable();
        Assert.False(price.ActualButton!.Interactable);
        price.SetIgnoreInsufficientBalance(true);
        Assert.Equal(1, Clicks(price));
    }

    [Fact]
    public void While_one_button_is_held_down_no_other_takes_clicks()
    {
        var (held, other) = (_area.Price<AutoTapSoftMoneyButton>(), _area.Price<SoftMoneyButton>());
        held.SetAutoTapState(true);
        int bought = 0;
        held.onClick.Add(() => bought++);
        held.ImitateClick();
        // The one purchase comes from ImitateClick; as bought is read last, it also proves that
        // the two real clicks added nothing.
        Assert.Equal((0, 0, 1), (Clicks(held), Clicks(other), bought));

        held.SetAutoTapState(false);
        Assert.Equal((1, 1), (Clicks(held), Clicks(other)));
        held.SetAutoTapState(true);
        // Destroyed while still in its auto tap state, the button must give up its hold, or the
        // other one would stay blocked.
        held.Object.Destroy();
        Assert.Equal(1, Clicks(other));
    }

    [Fact]
    public void A_forced_button_looks_as_the_balance_says_and_obeys_it_again_afterwards()
    {
        var price = _area.Price<SoftMoneyButton>();
        price.SetPrice(10);
        price.ForceState(BaseMoneyButton.ForcedState.Enabled);
        // Interactable and the counting of clicks are separate: under a forced state the button
        // can be interactable and still count none.
        Assert.Equal((true, 0), (price.ActualButton!.Interactable, Clicks(price)));
        price.ForceState(BaseMoneyButton.ForcedState.No);
        Assert.False(price.ActualButton.Interactable);
        SoftMoneyButton.OnSoftCurrencyChanged(10);
        Assert.Equal(1, Clicks(price));
        price.ForceState(BaseMoneyButton.ForcedState.Disabled);
        Assert.Equal((true, 0), (price.ActualButton.Interactable, Clicks(price)));
    }

    /// <summary>How many clicks count when the player clicks once.</summary>
    private int Clicks(BaseButton button)
    {
        int clicks = 0;
        void Count() => clicks++;
        button.onClick.Add(Count);
        // A frame runs before the click. Count is removed afterwards, so a second call on the same
        // button does not count twice.
        _host.Step();
        _host.Click(button);
        button.onClick.Remove(Count);
        return clicks;
    }
}
