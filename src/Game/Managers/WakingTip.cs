using Velmora.Engine;

namespace Velmora.Game;

/// <summary>
/// Tells once for each fleet, on the button of the managers, who would keep it awake: that is when waking it begins to be a chore. The next click
/// on it, be it soon, opens the list at that manager.
/// </summary>
internal sealed class WakingTip(IDataBase db)
{
    /// <summary>Seconds for which the words stay, and for which the player may think of them.</summary>
    private const double Stay = 12, Remembered = 60;

    [Inject] private ActivateManagersWindowButton? _button = null;
    [Inject] private ManagersWindow? _list = null;
    [Inject] private ICurrentLocation _location = null!;
    [Inject] private ITutorialBehaviour _tutorial = null!;
    [Inject] private IWelcomeReward _welcome = null!;

    private TooltipButton? _bubble;
    private ITransportationManager? _due, _told;
    private double _rememberedUntil;

    public void Init() => _button?.SetButtonCallback(LeadToManager);

    /// <summary>The workshop's people have a list of their own.</summary>
    public void NoteWaking(ITransportationManager manager)
    {
        if (manager.Level == 0 && !ManagerIds.IsOfWorkshop(manager.ID) && !IsTold(manager).Value) _due = manager;
    }

    /// <summary>Called until the player has a moment for it.</summary>
    public void Tick()
    {
        if (_due is not { Level: 0 } manager || _button is not { Object.ActiveInScene: true } button) return;
        if (_location.CurrentLocation != GameLocation.Factory || !QuietMoment.HasCome(_tutorial, _welcome)) return;
        _bubble ??= TooltipButton.Hint(button.Get<HudTile>()!.Face, default, width: TooltipButton.Usual);
        _bubble.Announce(Stay, Phrase.Of("awake.with.managers", Phrase.Of(manager.NameID)));
        if (!_bubble.IsAnnouncing) return; // another one is open
        (_due, _told, _rememberedUntil) = (null, manager, Clock.RealTime + Remembered);
        IsTold(manager).Save(true);
    }

    private void LeadToManager()
    {
        if (Clock.RealTime <= _rememberedUntil && _told is { Level: 0 } manager && _list is { Activated: true }) _list.ActivateTab(manager.ID);
        _told = null;
    }

    private DbValue<bool> IsTold(ITransportationManager manager) =>
        new(db, $"managers.wakingTold.{ManagerIds.FirstPartOf(manager.ID)}", false, SaveType.CityIndependent);
}
