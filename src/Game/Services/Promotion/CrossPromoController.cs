/*
 * Chooses one game to promote, shows a button for it, and pays for games that the service reports
 * as tried. Init wires the button and window, and once a run asks the service about the games
 * offered before. Confirmed games wait in the static readyToClaim, through changes of scene, until
 * a poll finds a quiet moment to open the reward window; its button leads to GetReward, which
 * pays. The saved statuses take a game from Showed to Claimed, and only Showed ones are asked
 * about.
 */
using Velmora.Engine;
using static Velmora.Game.PromotionService;

namespace Velmora.Game;

/// <summary>Promotes one of the maker's other games, and pays crystals once the maker's service confirms that the player has tried it.</summary>
public sealed class CrossPromoController : IInit, IDatabaseUser, IGameDataConsumer
{
    /// <summary>Seconds between two looks for a moment to show a reward.</summary>
    private const float PollPeriod = .2f;

    // These last for the whole run, through all its scenes.
    private static readonly List<string> readyToClaim = [];
    /// <summary>
    /// Static, so that Init in a later scene neither asks the service again nor chooses another
    /// game.
    /// </summary>
    private static bool checkedInSession;
    private static string? currentGameID;
    private static string adid = "";

    [Inject] private IHardCurrency _hardCurrency = null!;
    [Inject] private ITutorialBehaviour _tutorial = null!;
    [Inject] private IWelcomeReward _welcomeReward = null!;
    [Inject] private IUpdateSubscription _updates = null!;
    [Inject] private ISpecialOfferState _specialOffer = null!;
    [Inject] private IAdController _ads = null!;
    [Inject] private ICityEvents _cityEvents = null!;
    [Inject] private ActivateCrossPromoWindowButton _button = null!;
    [Inject] private CrossPromoOfferWindow _window = null!;
    [Inject] private RewardEffectContainer _rewardEffects = null!;

    private CrossPromoDataContainer _data = null!;
    private DbValue<string> _userId = null!, _countryCode = null!;
    private DbValue<Dictionary<string, RewardStatus>> _rewards = null!;
    private PromotionService _service = null!;
    private IUpdateCoroutine? _tryShowCoro;

    /// <summary>The player has opened something, after which a reward may come.</summary>
    private bool _inWindowTrigger;

    static CrossPromoController() => Host.AddReset(nameof(CrossPromoController), static () =>
    {
        readyToClaim.Clear();
        checkedInSession = false;
        currentGameID = null;
        adid = "";
    });

    /// <summary>How far a promoted game has come: it was offered, or its reward is taken.</summary>
    public enum RewardStatus
    {
        Showed,
        Claimed,
    }

    public Type ContainerType => typeof(CrossPromoDataContainer);

    private string UserId => _userId.Value ?? "";

    private Dictionary<string, RewardStatus> Statuses => _rewards.Value ??= [];

    /// <summary>Games that the table no longer lists are passed over.</summary>
    private IEnumerable<string> OfferedGames =>
        Statuses.Where(game => game.Value == RewardStatus.Showed && _data.CrossPromoData.ContainsKey(game.Key)).Select(static game => game.Key);

    /// <summary>An answer that comes after its scene has ended must not write into that scene's save.</summary>
    private bool IsSceneOver => !_window.Exists() || GameController.ReloadingGame;

    public void AcquireDatabase(IDataBase db)
    {
        _userId = new DbValue<string>(db, "crosspromo.userID", "", SaveType.CityIndependent);
        _countryCode = new DbValue<string>(db, "crosspromo.usercountrycode", "", SaveType.CityIndependent);
        _rewards = new DbValue<Dictionary<string, RewardStatus>>(db, "crosspromo.rewards", [], SaveType.CityIndependent);
    }

    public void AcquireGameData(IPartialGameDataContainer container) => _data = (CrossPromoDataContainer)container;

    public void Init()
    {
        _button.SetVisible(false);
        if (!_data.IsCrossPromoEnabled) return;
        // Without these settings the button stays hidden and nothing that uses _service is wired
        // up.
        if (Platform.Keys is not { Promotion: { Address: { } host, Key: var key }, TrackerLinks: { } tracker }) return;

        _service = new PromotionService(host, key);
        // ShowButton reveals the button only while currentGameID is set, and GetReward hides it
        // when clearing that, so the click finds a game.
        _button.SetButtonCallback(() => ShowWindow(rewardWindow: false, currentGameID!));
        _window.SetCallbacks(() => OpenLink(tracker), GetReward);
        Identify();
        if (!checkedInSession)
        {
            checkedInSession = true;
            // The copy is taken before ChooseGame, which may mark a new game as Showed: that one
            // is first asked about in the next run.
            CheckStatuses([.. OfferedGames]);
            currentGameID = ChooseGame();
        }
        if (currentGameID is not null)
        {
            FetchAdvertisingId();
            ShowButton();
            _specialOffer.SetCallbackSpecialOfferStateChanged(ShowButton);
        }
        // Rewards confirmed in an earlier scene but not yet taken get another chance here.
        if (readyToClaim.Count > 0) _updates.OnceAfter(1, TryShowRewardWindow);
    }

    private static async void FetchAdvertisingId() => adid = await Platform.Attribution.GetAdvertisingId();

    /// <summary>Finds out, once, what the service calls this player and the player's country.</summary>
    private async void Identify()
    {
        if (UserId.Length == 0)
        {
            string id = await Platform.Analytics.GetInstallationId();
            if (!_window.Exists()) return;
            _userId.Save(id);
            Journal.Milestone($"CROSS PROMO USER ID: {id}");
        }
        if (!string.IsNullOrEmpty(_countryCode.Value) || _data.CrossPromoData.Length == 0) return;
        // The request needs some game, so the first row of the table serves.
        var answer = await _service.Ask(RequestType.Lookup, UserId, _data.CrossPromoData[0]);
        if (answer?.Data?.CountryCode is not { } country || !_window.Exists()) return;
        _countryCode.Save(country);
        Journal.Milestone($"CROSS PROMO USER COUNTRY: {country}");
    }

    /// <summary>One failure ends the whole check until the next run.</summary>
    private async void CheckStatuses(string[] games)
    {
        var due = new List<string>();
        foreach (string game in games)
        {
            if (await _service.Ask(RequestType.Status, UserId, _data.CrossPromoData[game]) is not { } answer) return;
            if (answer.NeedReward) due.Add(game);
        }
        // Games are added only after all answers are in, so a failure half way adds none. If the
        // scene has ended meanwhile, they stay listed for the next Init.
        readyToClaim.AddRange(due);
        if (due.Count > 0 && !IsSceneOver) TryShowRewardWindow();
    }

    /// <summary>A game stays the promoted one until its reward is taken.</summary>
    private string? ChooseGame()
    {
        // With A claimed, B offered and C new, B is chosen; once B is claimed, a later run chooses
        // C and saves it as offered at once. When all are claimed there is none.
        if (OfferedGames.FirstOrDefault() is { } offered) return offered;
        if (_data.CrossPromoData.FirstOrDefault(row => !Statuses.ContainsKey(row.GameID)) is not { } next) return null;
        SaveStatus(next.GameID, RewardStatus.Showed);
        return next.GameID;
    }

    private void ShowButton()
    {
        // Also called whenever the special offer changes its state, hence the test of
        // currentGameID: a button whose reward was taken must not come back.
        if (currentGameID is not null && (_specialOffer.FirstShowSpecialOfferIsWillActivated || _cityEvents.InEventCity)) _button.SetVisible(true);
    }

    private void ShowWindow(bool rewardWindow, string gameId) => _window.ShowWindow(rewardWindow, GetRewardByCountry(gameId), gameId);

    private int GetRewardByCountry(string gameId)
    {
        var rewards = _data.CrossPromoData[gameId].RewardByCountry;
        // The player's country comes first, then "all", then 0. With de 50 and all 20, a player in
        // de gets 50, and one in fr or of unknown country 20.
        return rewards.TryGetValue(_countryCode.Value ?? "", out int reward) ? reward : rewards.GetValueOrDefault("all");
    }

    private void OpenLink(Uri tracker)
    {
        var game = _data.CrossPromoData[currentGameID!];
        // adid is empty until FetchAdvertisingId has its answer. The query brings its own question
        // mark, so it can follow LinkID directly.
        string query = WebService.Query(("campaign", game.Campaign), ("idfv", ""), ("gps_adid", adid), ("game_id", UserId));
        var link = WebService.Below(tracker, game.LinkID + query);
        Journal.Milestone($"CROSS PROMO LINK: {link.OriginalString}");
        NoticeWindow.Browse(link);
    }

    private void TryShowRewardWindow()
    {
        if (!CanShowRewardWindow())
        {
            // The poll calls this same method; ??= keeps a second caller from starting another one
            // beside it.
            _tryShowCoro ??= _updates.Every(PollPeriod, TryShowRewardWindow);
            return;
        }
        _tryShowCoro?.Dispose();
        _tryShowCoro = null;
        // The next reward has to wait until the player has opened something again.
        _inWindowTrigger = false;
        if (readyToClaim.Count > 0) ShowWindow(rewardWindow: true, readyToClaim[0]);
    }

    /// <summary>A reward comes soon after the player has closed a window, never over one.</summary>
    private bool CanShowRewardWindow()
    {
        if (_tutorial.IsShowingTutorial || !_inWindowTrigger)
        {
            // The test has a memory and works over several calls. A call while a window is open
            // sets the flag and still returns false; a later one, with the window closed, gets to
            // the test below. A tutorial clears the flag.
            _inWindowTrigger = !_tutorial.IsShowingTutorial && QuietMoment.IsPlayerBusy && !QuietMoment.IsRewardShowing;
            return false;
        }
        return !QuietMoment.IsPlayerBusy && QuietMoment.IsGreetingOver(_welcomeReward) && !_ads.WatchingAd && !GameController.ReloadingGame
            && QuietMoment.HasCome(Arrival.Reward);
    }

    private void GetReward()
    {
        if (readyToClaim is not [var game, ..]) return;
        readyToClaim.RemoveAt(0);
        // Saved before the payment, so that the game no longer counts as offered and is not
        // checked again in later runs.
        SaveStatus(game, RewardStatus.Claimed);
        if (GetRewardByCountry(game) is > 0 and var reward)
        {
            _hardCurrency.AddHardCurrency("cross promo", "promo", "reward", reward, "free");
            _rewardEffects.EnableRewardEffect(reward, TaskRewardType.Hard);
        }
        if (game == currentGameID)
        {
            currentGameID = null;
            _button.SetVisible(false);
        }
        // The answer is not waited for: the player has the reward already, and the saved status
        // does not depend on it.
        _ = _service.Ask(RequestType.Claim, UserId, _data.CrossPromoData[game]);
        // The window calls this before it closes itself, so the next reward must wait for the poll
        // and not open at once.
        if (readyToClaim.Count > 0) TryShowRewardWindow();
    }

    private void SaveStatus(string gameId, RewardStatus status)
    {
        Statuses[gameId] = status;
        _rewards.Save();
    }
}
