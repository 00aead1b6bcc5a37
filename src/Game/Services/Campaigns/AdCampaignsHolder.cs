/*
 * Keeps one campaign controller for the factory and one for the park, passes both the database and
 * the balance data, and ties them to two panel buttons and one shared window. At each fixed tick
 * only the controller in _current moves on, and its state is then drawn on its button and, while
 * it is open, in the window. The park's listener changes _current when the player enters or leaves
 * the park. Saving covers both controllers, whichever is current.
 */
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Runs one advert campaign for the factory and one for the park. Only that of the player's location goes on and is shown.</summary>
public sealed class AdCampaignsHolder : IInit, IFixedTick, IDatabaseUser, IGameDataConsumer, ISavable, IAdCampaignsHolder, ITutorialControlled
{
    [Inject] private IParkCityState _parkState = null!;
    [Inject] private IWelcomeReward _welcomeReward = null!;
    [Inject] private IAddCheatTab _cheats = null!;
    [Inject] private ICurrentLocation _location = null!;
    [Inject] private AdsCampaignWindow _window = null!;
    [Inject] private ActivateFactoryAdCampaignPanelButton _factoryButton = null!;
    [Inject] private ActivateParkAdCampaignPanelButton _parkButton = null!;

    private readonly AdCampaignController _factory, _park;
    private readonly AdCampaignController[] _all;
    /// <summary>
    /// Starts as the factory's, so there is a campaign to tick before the park first reports. The
    /// lambdas in Init read this field when they run, not when they are attached, and so follow the
    /// player.
    /// </summary>
    private AdCampaignController _current;

    /// <summary>The campaigns are controllers of their own, which come before this one in every hook.</summary>
    public AdCampaignsHolder()
    {
        _current = _factory = EntryPoint.DirectCreate<AdCampaignController>("AdCampaign", GameLocation.Factory);
        _park = EntryPoint.DirectCreate<AdCampaignController>("AdCampaign-Park1", GameLocation.Park);
        _all = [_factory, _park];
    }

    public Type ContainerType => typeof(BasicGameDataContainer);

    /// <summary>
    /// Null when neither campaign has this location, so callers have to allow for it.
    /// </summary>
    public IAdCampaign? AdCampaignAt(GameLocation location) => Array.Find(_all, campaign => campaign.Location == location);

    public void AcquireDatabase(IDataBase db)
    {
        foreach (var campaign in _all) campaign.Bind(db);
    }

    public void AcquireGameData(IPartialGameDataContainer container)
    {
        // The cast relies on ContainerType, which names this type of container. CountReward
        // becomes the number of marks in the window, and that number also decides when the box can
        // be taken.
        var row = ((BasicGameDataContainer)container).Default.AdsCampaignData;
        foreach (var campaign in _all) campaign.Bind(row);
        _window.SetMaxPressedCount(row.CountReward);
    }

    public void Init()
    {
        _window.SetRewardButtonPressedCallBack(() => _current.GiveLootboxIfDue());
        foreach (var campaign in _all)
        {
            // Each turn of the loop has its own campaign variable, so each callback keeps the
            // controller of its own button.
            var button = ButtonOf(campaign);
            Connect(button.WatchAdButton, campaign);
            button.SetButtonCallback(() => OpenPanel(campaign));
        }
        _parkState.AddOnParkActiveStateChangedListener(inPark => _current = inPark ? _park : _factory);
        _welcomeReward.SetOnTakenOrSkipped(SessionSlot.AdCampaigns, CheckCampaigns);
        _cheats.RegisterTab(new CheatTab("AdCampain for current Location",
            Cheat("Clear Campaign", () => _current.EndIn(3)),
            Cheat("Clear campaign cooldown", () => _current.Record.RewardCooldownEndTime = GameTime.Now.AddSeconds(3).NetworkTime),
            Cheat("Clear lootbox cooldown", () => _current.Record.LootboxCooldownEndTime = GameTime.Now.AddSeconds(3)),
            Cheat("Set 3min left", () => _current.EndIn(3 * 60))));
    }

    public void FixedTick()
    {
        // Tick comes before State is read, so that button and window both show the same moment,
        // the one after the tick.
        _current.Tick();
        var state = _current.State;
        ButtonOf(_current).Show(state);
        if (_window.Activated) _window.Show(state);
    }

    public void Save()
    {
        foreach (var campaign in _all) campaign.Save();
    }

    /// <summary>
    /// Touches the factory's campaign alone; that of the park goes on as it was.
    /// </summary>
    public void Reset() => _factory.Reset();

    private static void Connect(RewardAdButton button, AdCampaignController campaign)
    {
        string label = campaign.Location == GameLocation.Park ? "ads company park" : "ads company";
        button.OnReward(new AdInfo(AdInfo.AdType.Rewarded, label, label, label), campaign.OnAdWatched);
    }

    /// <summary>
    /// Whatever is not the park's controller gets the factory's button, so a third campaign would
    /// need a case here.
    /// </summary>
    private ActivateAdCampaignPanelButton ButtonOf(AdCampaignController campaign) => campaign == _park ? _parkButton : _factoryButton;

    private void OpenPanel(AdCampaignController campaign)
    {
        if (ViewHolder.AdActive) return;
        // The window has a single watch button for both campaigns, so it is connected anew at each
        // opening. Content is set before Activate, because FixedTick fills the window only once it
        // is active.
        Connect(_window.WatchAdButton, campaign);
        _window.Show(campaign.State);
        _window.Activate();
    }

    /// <summary>
    /// The first showing checks both campaigns, a later one only that of the current location. Then
    /// next is called in either case, after the checks.
    /// </summary>
    private void CheckCampaigns(bool firstTimeShow, Action next)
    {
        foreach (var campaign in _all)
            if (firstTimeShow || campaign.Location == _location.CurrentLocation) campaign.CheckCampaignOnGameStart();
        next();
    }

    /// <summary>
    /// Joined delegates run in order: first the change, then Save, which stores both campaigns with
    /// the new value.
    /// </summary>
    private ButtonCheatItem Cheat(string name, Action change) => new(name, change + Save, new Colour(0, 255, 0));
}
