using Velmora.Engine;

namespace Velmora.Game.Tests;

/// <summary>The factory earns 480 a minute, of which an absence pays an eighth for at most two hours.</summary>
public sealed class WelcomeRewardControllerTests : IDisposable
{
    private const int Minute = 60, Hour = 60 * Minute;

    private readonly TestHost _host = new(start: GameScenes.Register);
    private readonly Neighbours _neighbours = new();
    private readonly TickController _updates = new();
    private readonly WelcomeDialog _dialog;
    private readonly List<string> _shown = [];

    public WelcomeRewardControllerTests()
    {
        _dialog = WelcomeDialog.Put(_host);
        GameTime.TrySyncTime(10);
        _host.StepUntil(static () => GameTime.TimeSynced);
        _neighbours.Answer((IGetProductionIncome it) => it.ProductionIncome, 480d);
        _neighbours.Answer((IVipClub it) => it.OfflineIncomeModifier, 1f);
        _neighbours.Answer((IVipManagers it) => it.GetVipMangerEffect1ByType(default), 1f);
        _neighbours.Answer((IParkCityTradePosts it) => it.GetTradePostEffectValue(default, ""),
            static arguments => arguments[0] is ParkTradePostEffectType.Income ? 1f : 0f);
        _neighbours.Answer((IPlayerOfficeModifiers it) => it.GetOfficeEffectByType(default),
            static arguments => arguments[0] is PlayerOfficeItemEffectType.IncomeADS ? 1.5f : 0f);
        _neighbours.Answer((ITutorialBehaviour it) => it.IsTutorialStepCompleted(default), true);
    }

    public void Dispose() => _host.Dispose();

    [Theory]
    [InlineData(90, 60)]
    [InlineData(5 * Hour, 120 * 60)]
    [InlineData(5 * Hour, 150 * 60 * 1.5 * 2 * 3, 30)]
    public void Minutes_pay_up_to_a_limit_and_everything_that_raises_them_multiplies(int absence, double reward, float moreMinutes = 0)
    {
        if (moreMinutes > 0)
        {
            _neighbours.Answer((IParkCityTradePosts it) => it.GetTradePostEffectValue(default, ""),
                arguments => arguments[0] is ParkTradePostEffectType.Income ? 1.5f : moreMinutes);
            _neighbours.Answer((IVipManagers it) => it.GetVipMangerEffect1ByType(default), 2f);
            _neighbours.Answer((IVipClub it) => it.OfflineIncomeModifier, 3f);
        }
        Return(Start(), absence);
        Assert.Equal(reward, _dialog.Offered);
    }

    /// <summary>Times are minutes from the player's leaving; the campaign doubles the income, the office adds half of that.</summary>
    [Theory]
    [InlineData(300, 400, 300 * 180)]
    [InlineData(60, 20, 20 * 180 + 40 * 30)]
    [InlineData(300, 20, 20 * 180 + 100 * 30)]
    [InlineData(300, 200, 200 * 180)]
    [InlineData(60, -200, 60 * 30)]
    public void A_campaign_pays_without_a_limit_until_its_end_and_then_half(int minutes, int campaignEnd, double reward)
    {
        var end = GameTime.Now.AddMinutes(campaignEnd);
        _neighbours.Answer((IAdCampaign it) => it.Active, true);
        _neighbours.Answer((IAdCampaign it) => it.OfflineIncomeMod, 2d);
        _neighbours.Answer((IAdCampaign it) => it.CampaignEndTime, _ => end);
        Return(Start(), minutes * Minute);
        Assert.Equal(reward, _dialog.Offered);
    }

    [Fact]
    public void An_offer_is_paid_as_it_was_shown_also_when_its_bonus_has_ended_meanwhile()
    {
        _neighbours.Answer((IVipClub it) => it.OfflineIncomeModifier, 3f);
        Return(Start(), 90);
        Assert.Equal(180, _dialog.Offered);
        _neighbours.Answer((IVipClub it) => it.OfflineIncomeModifier, 1f);
        _dialog.Accept();
        Assert.Equal(["AddSoftCurrency comeback, simple, 180"], Paid());
    }

    [Fact]
    public void A_manager_hired_at_the_greeting_counts_at_once()
    {
        var reward = Start();
        Return(reward, 5 * Hour);
        reward.EnableManager();
        Assert.Equal(300 * 60, _dialog.Offered);
        _dialog.Accept();
        Assert.Equal(["AddSoftCurrency comeback, simple, 18000"], Paid());
        reward.CancelManager();
        Return(reward, 5 * Hour);
        Assert.Equal(120 * 60, _dialog.Offered);
    }

    [Fact]
    public void Crystals_triple_the_reward_and_are_taken_only_for_that()
    {
        var reward = Start();
        Return(reward, Hour);
        var (canPay, purchases) = (false, 0);
        _neighbours.Answer((IHardCurrency it) => it.HardCurrencyPurchase("", "", "", 0), _ =>
        {
            if (canPay) purchases++;
            return canPay;
        });
        _dialog.PayCrystals();
        Assert.Equal((3600, 0), (_dialog.Offered, Paid().Length));

        canPay = true;
        _dialog.PayCrystals();
        Assert.Equal(["AddSoftCurrency comeback, by gold, 10800"], Paid());
        _dialog.PayCrystals();
        _dialog.WatchAdvert();
        _dialog.Accept();
        Assert.Equal((1, 0), (purchases, Paid().Length));
    }

    [Theory]
    [InlineData(true, false, true, CityEventType.None)]
    [InlineData(false, true, true, CityEventType.None)]
    [InlineData(false, false, false, CityEventType.None)]
    [InlineData(false, false, true, CityEventType.Sky)]
    public void Beginners_and_guests_are_not_paid_but_see_everything_else(bool hasMoved, bool inLesson, bool hasLearned, CityEventType city)
    {
        _neighbours.Answer((IPrestige it) => it.PrestigeWasPerformed, hasMoved);
        _neighbours.Answer((ITutorialBehaviour it) => it.IsShowingTutorial, inLesson);
        _neighbours.Answer((ITutorialBehaviour it) => it.IsTutorialStepCompleted(default), hasLearned);
        var reward = Start(city);
        Return(reward, 1700);
        Assert.Null(_dialog.Offered);
        Assert.True(reward.IsWelcomeDialogTakenOrSkipped);
    }

    [Fact]
    public void A_long_absence_from_the_city_of_an_event_ends_in_the_factory()
    {
        Return(Start(CityEventType.Sky), 1800);
        Assert.True(GameController.ReloadingGame);
        _host.Pass(1);
        Assert.Equal(LoadCanvas.MainSceneName, Scenes.Active.Name);
    }

    [Fact]
    public void Windows_of_a_session_come_one_after_the_other_whatever_goes_wrong()
    {
        _host.ExpectsFailures = true;
        var reward = Start();
        Action? goOn = null;
        Show(60, static next => next());
        Show(10, static _ => throw new InvalidOperationException("no window"));
        Show(25, next => goOn = next);
        var error = Assert.Throws<InvalidOperationException>(() => Show(25, static next => next()));
        Assert.Equal("Callback at slot 25 is already registered", error.Message);

        reward.OnGameLaunch();
        reward.Propose(resumeFromPause: false);
        Assert.Equal(["10 True", "25 True"], _shown);
        Assert.False(reward.IsWelcomeDialogTakenOrSkipped);

        // A player who leaves and comes back meanwhile finds the same window, and no second row of them beside it.
        reward.Propose(resumeFromPause: true);
        Assert.Equal(2, _shown.Count);
        goOn!();
        goOn();
        Assert.Equal(["10 True", "25 True", "60 True"], _shown);
        reward.Propose(resumeFromPause: true);
        Assert.Equal(["10 False", "25 False"], _shown[3..]);
        Assert.True(reward.IsWelcomeDialogTakenOrSkipped);

        void Show(int slot, Action<Action> show) => reward.SetOnTakenOrSkipped((SessionSlot)slot, (isFirst, next) =>
        {
            _shown.Add($"{slot} {isFirst}");
            show(next);
        });
    }

    private WelcomeRewardController Start(CityEventType city = CityEventType.None)
    {
        var reward = _neighbours.InCity(city).Surround(new WelcomeRewardController(), _dialog, _updates);
        reward.AcquireDatabase(new DataBaseController(city));
        reward.AcquireGameData(GameDataBase.Load<GameData>(GameDataBase.GameDataID).PrepareContainer<BasicGameDataContainer>());
        reward.Init();
        return reward;
    }

    /// <summary>The player was there, and comes back after so many seconds.</summary>
    private void Return(WelcomeRewardController reward, int seconds)
    {
        reward.Propose(resumeFromPause: false);
        reward.Pause(true, GamePauseReason.LeaveApp);
        _host.Sleep(seconds);
        GameTime.Cache();
        reward.Pause(false, GamePauseReason.LeaveApp);
        reward.Propose(resumeFromPause: true);
        _host.Pass(1.1);
        _updates.TickCoroutines();
    }

    private string[] Paid() => [.. _neighbours.Told().Where(static told => told.StartsWith("AddSoftCurrency", StringComparison.Ordinal))];
}
