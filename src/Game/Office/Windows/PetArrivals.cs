namespace Velmora.Game;

/// <summary>Introduces the pets that have just come, one by one: in the office or in the town.</summary>
internal sealed class PetArrivals(OfficeCollection office, OfficeWindows windows)
{
    [Inject] private ITutorialBehaviour _tutorial = null!;
    [Inject] private IWelcomeReward _welcome = null!;
    [Inject] private ICurrentLocation _location = null!;

    private bool MayCome => ViewHolder.CurrentPanel is PlayerOfficeInventoryWindow
        ? !_tutorial.IsShowingTutorial && !QuietMoment.IsRewardShowing
        : _location.CurrentLocation == GameLocation.Factory && QuietMoment.IsScreenFree(_tutorial, _welcome);

    public void EverySecond()
    {
        if (office.NewPet is not { } pet || !MayCome || !QuietMoment.HasCome(Arrival.Reward)) return;
        windows.Introduce(pet);
        office.NoteIntroduced(pet);
    }
}
