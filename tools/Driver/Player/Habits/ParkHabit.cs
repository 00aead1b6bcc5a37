using Velmora.Game;

namespace Velmora.Driver;

/// <summary>Visits the park once in a sitting: takes what waits there, builds, upgrades and buys what it can, and goes home.</summary>
internal sealed class ParkHabit : PlayerHabit
{
    private const string ManagerBox = "PMLootboxPark", FragmentBox = "RecipeLootboxPark";

    /// <summary>In one visit, however rich the player is: each takes a while to open, and the factory has to wait.</summary>
    private const int MostBoxes = 5, BoxesWhileSaving = 2;

    [Inject] private IShopController _shop = null!;
    [Inject] private IShop _prices = null!;
    [Inject] private IParkSoftCurrency _credits = null!;
    [Inject] private IWorkshop _workshop = null!;
    [Inject] private IParkCityState _park = null!;
    [Inject] private IParkCityTradePosts _tradePosts = null!;
    [Inject] private IParkDecoration _fountains = null!;
    [Inject] private ITutorialBehaviour _tutorial = null!;

    private int _visitedInSitting = -1, _boughtInVisit;

    public override HabitTurn When => HabitTurn.First;

    public override bool TakesAllAttention => _park.IsParkActive;

    public override void Act()
    {
        if (Player.City != CityEventType.None || !_park.IsParkUnlocked || _tutorial.IsShowingTutorial || !Hands.AreFree) return;

        if (_park.IsParkActive) LookAfterPosts();
        else if (_visitedInSitting != Player.Sittings && Game.Window is null && Game.Sees(nameof(GoToParkButton)) && Hands.TryAct()) _park.GoToPark();
    }

    private void LookAfterPosts()
    {
        if (_visitedInSitting != Player.Sittings) (_visitedInSitting, _boughtInVisit) = (Player.Sittings, 0);
        if (QuietMoment.IsRewardShowing) return;
        Game.CloseWindows();
        if (!_tutorial.IsTutorialStepCompleted(TutorialStep.ParkManagers)) return; // the tutor is about to come

        foreach (string id in BlueprintLooks.All.Keys)
        {
            if (_tradePosts.GetTradePostCard(id)?.Post is { CanBeBuilt: true } or { IsRewardReady: true })
                _tradePosts.ParkTradePostViewTapHandler(id);
            while (_tradePosts.GetTradePostCard(id) is { CanUpgrade: true }) _tradePosts.UpgradeTradePost(id);
            if (_tradePosts.IsParkTradePostBuilt(id)) Player.Diary.NoteFirst($"trade post {id}");
        }

        bool isBusy = Player.HabitOf<CampaignHabit>().Prolong(GameLocation.Park) || Spend();
        if (!isBusy && !QuietMoment.IsRewardShowing) Game.Click(nameof(GoHomeButton));
    }

    /// <summary>The next fountain if there is money for it, else a box; something is left over while there are fountains to save for.</summary>
    private bool Spend()
    {
        string? fountain = Holdings.Fountains().FirstOrDefault(id => !_fountains.IsDecorationPurchased(id));
        if (fountain is not null && Buy(fountain)) return true;
        return _boughtInVisit < (fountain is null ? MostBoxes : BoxesWhileSaving) && Buy(WantedBox());
    }

    /// <summary>Fragments while a blueprint waits for them, else cards.</summary>
    private string WantedBox()
    {
        var blueprints = ((WorkshopController)_workshop).House?.Blueprints.All ?? [];
        return blueprints.Any(blueprint => !blueprint.IsOpened && _workshop.AvailableBlueprints!.Contains(blueprint.ID)) ? FragmentBox : ManagerBox;
    }

    private bool Buy(string offerId)
    {
        if (_credits.ParkSoftBalance < _prices.Data.Offers[offerId].Price) return false;

        _boughtInVisit++;
        _shop.OnProductPurchase(offerId);
        Player.Diary.NoteFirst(offerId);
        return true;
    }
}
