/*
 * Does at most one thing a call, dice before sets: when FetchDice returns true, Act ends and a
 * purchase has to wait for a later call.
 */
using Velmora.Game;

namespace Velmora.Driver;

/// <summary>Fetches the shop's dice in an event's city. A paying player buys what its banners offer, and the champion's set at home.</summary>
internal sealed class CityOffersHabit : PlayerHabit
{
    private const double MinutesBetweenAdverts = 15;

    [Inject] private IShop _offers = null!;
    [Inject] private IShopController _shop = null!;
    [Inject] private ShopWindow _window = null!;
    [Inject] private ActivateShopWindowButton _button = null!;

    public override void Act()
    {
        // FetchDice acts as well as tests, so it stands last, behind the checks of button, leisure
        // and hands.
        if (!_button.Object.ActiveSelf || !IsAtLeisure || !Hands.AreFree || FetchDice()) return;
        if (Player.Manner.Style != Style.Paying || FindSet() is not { } set) return;
        Hands.Act();
        _shop.OnProductPurchase(set);
        Player.Diary.NoteFirst("set of an event");
    }

    private bool FetchDice()
    {
        var adverts = _offers.Family<DailyAdverts>();
        // The first dice need no advert, so TryAdvert and its 15 minutes count only once those are
        // claimed.
        if (Player.City == CityEventType.None || !adverts.IsReady || (adverts.IsFirstClaimed && !Hands.TryAdvert("dice", MinutesBetweenAdverts)))
            return false;
        Hands.Act();
        _window.Activate(ShopTabSwitcherType.Lootboxes);
        Game.Click($"{nameof(ShopWindow)}/Cubes.{Player.City}/{(adverts.IsFirstClaimed ? "advert" : "free")}");
        Game.Until(static () => !ViewHolder.AdActive, within: 60);
        Player.Diary.NoteFirst("dice from the shop");
        return true;
    }

    /// <summary>
    /// At home only the one legendary offer comes into question, while its family is on; in a city
    /// it is the first offer whose banner is shown. Null means that there is nothing to buy.
    /// </summary>
    private string? FindSet()
    {
        if (Player.City == CityEventType.None) return _offers.Family<BigLegendaryOfferFamily>().IsOn ? BigLegendaryOfferFamily.OfferId : null;
        return _offers.Data.Offers.Keys.FirstOrDefault(id => _shop.GetOfferPanel<OfferBanner>(id) is { IsShown: true });
    }
}
