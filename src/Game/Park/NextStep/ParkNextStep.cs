namespace Velmora.Game;

/// <summary>Tells in the park what the player can buy now, or what comes next and when; until then it leads back to the factory.</summary>
internal sealed class ParkNextStep(TradePosts posts, TradePostsPresenter places, IParkDecoration fountains, Action goHome)
{
    private const string Box = "PMLootboxPark";

    /// <summary>Whoever can pay for so many boxes needs no advice.</summary>
    private const int Plenty = 10;

    /// <summary>Seconds for which it is worth going home.</summary>
    private const long LongWait = 120;

    private static readonly UnifiedLootboxData BoxLook = new("PMLootbox");

    [Inject] private IShop _shop = null!;
    [Inject] private IParkSoftCurrency _credits = null!;
    [Inject] private IParkCityState _park = null!;
    [Inject] private ITutorialBehaviour _tutorial = null!;
    [Inject] private IUpdateSubscription _updates = null!;
    [Inject] private ShopWindow _shopWindow = null!;
    [Inject] private ParkNextStepView _view = null!;

    public void Init()
    {
        _view.Clicked.Add(Follow);
        _credits.AddParkSoftCurrencyListener(_ => Refresh());
        _park.AddOnParkActiveStateChangedListener(_ => Refresh());
        _updates.Every(1, Refresh);
    }

    private string? NextFountain => Enumerable.Range(1, ParkDecorations.Count - 1).Select(ParkDecorations.IdOf)
        .FirstOrDefault(id => !fountains.IsDecorationPurchased(id));

    private void Refresh()
    {
        if (_park.IsParkActive) _view.Show(_tutorial.IsTutorialStepCompleted(TutorialStep.ParkManagers) ? Find() : null);
    }

    /// <summary>A fountain that he can pay comes before the box, which is always there.</summary>
    private ParkStep? Find()
    {
        double balance = _credits.ParkSoftBalance;
        if (NextFountain is { } fountain && PriceOf(fountain) <= balance)
            return new(fountain, ParkDecorations.ModelOf(fountain), fountain, PriceOf(fountain), SecondsLeft: 0);
        if (balance >= Plenty * PriceOf(Box) || posts.SecondsUntilCollected(PriceOf(Box) - balance) is not { } seconds) return null;
        return new(Box, BoxLook.Icon, BoxLook.Name, PriceOf(Box), seconds) { IsAllDone = seconds >= LongWait && !places.HasWork };
    }

    private double PriceOf(string offerId) => _shop.Data.Offers[offerId].Price;

    private void Follow(ParkStep step)
    {
        if (step.IsAllDone) goHome();
        else if (step.SecondsLeft > 0) places.OpenWindow(focusOn: null);
        else if (step.OfferId == Box) _shopWindow.SmoothScrollTo(_shopWindow.ParkLootboxesContent);
        else fountains.EnableDecorationsWindow();
    }
}
