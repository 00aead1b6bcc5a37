namespace Velmora.Game;

/// <summary>Introduces the pets that have just come: at once to a player who is in his office, else when nothing has his attention.</summary>
internal sealed class PetArrivals(OfficeWindows windows)
{
    [Inject] private ITutorialBehaviour _tutorial = null!;
    [Inject] private IWelcomeReward _welcome = null!;
    [Inject] private ICurrentLocation _location = null!;

    private readonly Queue<PlayerOfficePetItem> _waiting = new();

    private bool MayCome => windows.IsOpen
        ? !_tutorial.IsShowingTutorial && !QuietMoment.IsRewardShowing
        : _location.CurrentLocation == GameLocation.Factory && QuietMoment.HasCome(_tutorial, _welcome);

    public void Add(PlayerOfficePetItem pet) => _waiting.Enqueue(pet);

    public void EverySecond()
    {
        if (_waiting.Count == 0 || !MayCome) return;
        var pet = _waiting.Dequeue();
        if (!pet.IsEquipped) windows.Introduce(pet);
    }
}
