using Velmora.Game;

namespace Velmora.Driver;

/// <summary>Visits the park once in a sitting: takes what waits there, builds and upgrades what he can, and goes home.</summary>
internal sealed class ParkHabit : PlayerHabit
{
    [Inject] private IParkCityState _park = null!;
    [Inject] private IParkCityTradePosts _tradePosts = null!;
    [Inject] private ITutorialBehaviour _tutorial = null!;

    private int visitedInSitting = -1;

    public override HabitTurn When => HabitTurn.First;

    public override bool TakesAllAttention => _park.IsParkActive;

    public override void Act()
    {
        if (Player.City != CityEventType.None || !_park.IsParkUnlocked || _tutorial.IsShowingTutorial) return;

        if (_park.IsParkActive) LookAfterPosts();
        else if (visitedInSitting != Player.Sittings && Game.Window is null && Game.Sees(nameof(GoToParkButton))) _park.GoToPark();
    }

    private void LookAfterPosts()
    {
        visitedInSitting = Player.Sittings;
        Game.CloseWindows();
        foreach (string id in BlueprintLooks.All.Keys)
        {
            if (_tradePosts.GetTradePostCard(id)?.Post is { CanBeBuilt: true } or { IsRewardReady: true }) _tradePosts.ParkTradePostViewTapHandler(id);
            while (_tradePosts.GetTradePostCard(id) is { CanUpgrade: true }) _tradePosts.UpgradeTradePost(id);
            if (_tradePosts.IsParkTradePostBuilt(id)) Player.Diary.NoteFirst($"trade post {id}");
        }

        if (!QuietMoment.IsRewardShowing) Game.Click(nameof(GoHomeButton));
    }
}
