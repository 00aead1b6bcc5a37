namespace Velmora.Game;

/// <summary>In the park the player builds the first trade post, and takes its first credits.</summary>
internal sealed class ParkEnterStep : StepBase
{
    private const string Id = ParkCityController.FirstPost;

    [Inject] private IParkCityState _park = null!;
    [Inject] private IParkCityTradePosts _tradePosts = null!;

    public override TutorialStep StepType => TutorialStep.ParkEnter;

    public override GameLocation Location => GameLocation.Park;

    public override bool CanStart => _park.IsParkActive;

    private ParkTradePost? Post => _tradePosts.GetTradePostCard(Id)?.Post;

    private static CityBuildingView? View => ParkLocationView.TryGetParkBuildingView(Id, out var view) ? view : null;

    protected override IEnumerable<ICommand> CreateCommands() =>
    [
        LookAt(static () => View?.Object, seconds: .5f, Far),
        .. Talk(41),
        TapPost(until: () => Post is not { CanBeBuilt: true }),
        Do(() => _tradePosts.ClearTimer(Id, 0)),
        .. Talk(42, 43),
        TapPost(until: () => Post is not { IsRewardReady: true }),
    ];

    private ShowTutorialArrowOverSign TapPost(Func<bool> until) =>
        new(ExecuteCallback, Tutorial, static () => View?.Object, static () => View!.Canvas.Top, until);
}
