/*
 * Ties the rules in TradePosts to the buildings in the park, the window, the camera and the HUD
 * buttons. Init hooks up the listeners, DressBuildings prepares the views of a scene, and Tick
 * redraws signs, stickers and the pointer from the present state of the posts. Taps and clicks
 * arrive as ids and go to the rules; a new level comes back through LevelChanged and redraws the
 * building and both windows. Views are looked up by id at each use, and only the pointer's target
 * is kept between calls.
 */
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Shows the trade posts in the park, in their window and on the HUD, and leads taps on them to the rules.</summary>
internal sealed class TradePostsPresenter(TradePosts posts)
{
    private const float FocusSeconds = .25f, FlightSeconds = .7f, Ahead = 100;

    [Inject] private IParkCityState _park = null!;
    [Inject] private IParkManagers _parkManagers = null!;
    [Inject] private IParkBuildingWindow _parkBuildingWindow = null!;
    [Inject] private IUpdateSubscription _updates = null!;
    [Inject] private ICamera _camera = null!;
    [Inject] private MainCameraView _cameraView = null!;
    [Inject] private PointerButton _pointerButton = null!;
    [Inject] private GoToParkButton _goToParkButton = null!;
    [Inject] private ActivateTradePostsWindowButton _tradePostsWindowButton = null!;
    [Inject] private ParkTradePostsWindow _window = null!;

    /// <summary>
    /// PointAt sets it and the pointer's tap callback reads it, so a tap flies to the building that
    /// the pointer was last aimed at. Null while no reward waits or the waiting post has no view.
    /// </summary>
    private CityBuildingView? _rewardReadyPost;

    /// <param name="isTaught">A lesson has the park in its hands.</param>
    public void Init(Func<bool> isTaught)
    {
        posts.LevelChanged.Add(ShowLevel);
        // The posts are read here, so TradePosts.Create has to come first: until then the list is
        // empty and no manager would be heard.
        foreach (var post in posts.All) post.Manager?.AddOnManagerAnyStateChangeCallback(() => ShowManager(post));
        foreach (var post in posts.All) post.Manager?.AddOnAutomationStateChangeCallback(_ => ShowManager(post));
        _window.UpgradeClicked.Add(posts.Upgrade);
        _window.BuildClicked.Add(GoAndBuild);
        _updates.Every(1, RefreshWindow);
        _pointerButton.RegisterBehaviour(new ParkPointerBehaviour(() =>
        {
            if (!isTaught() && _rewardReadyPost is { } view) _camera.SetPositionSmooth(view.CameraPosition, FlightSeconds);
        }));
    }

    /// <summary>The park's scene has just come.</summary>
    public void DressBuildings()
    {
        foreach (var post in posts.All)
        {
            if (ViewOf(post) is not { } view) continue;

            view.SetLevel(post.Level);
            view.SetManagerActive(post.IsCollectionAutomated);
            view.SetTapCallback(() => Tap(post.ID));
        }
    }

    public void Tick()
    {
        if (!_park.IsParkUnlocked) return;

        bool canGrow = false;
        ParkTradePost? waiting = null;
        foreach (var post in posts.All)
        {
            canGrow |= post.CanBeBuilt || posts.CanUpgrade(post);
            // The first ready post in shown order wins: if the second and the fourth are ready,
            // the pointer takes the second. Automated posts are left out because CollectAutomated
            // empties them without a tap.
            if (post is { IsRewardReady: true, IsCollectionAutomated: false }) waiting ??= post;
            if (_park.IsParkActive) ShowSign(post);
        }

        if (_park.IsParkActive)
        {
            _tradePostsWindowButton.ShowSticker(canGrow);
            PointAt(waiting);
        }
        else
        {
            // Outside the park this one button stands for everything there, so a waiting reward
            // counts too; inside, the pointer tells of that.
            _goToParkButton.ShowSticker(canGrow || waiting is not null || _parkManagers.IsParkManagersTabStickerVisible);
        }
    }

    public void Tap(string id)
    {
        if (posts.Find(id) is not { } post || ViewOf(post) is not { } view) return;

        // The order matters: a ready reward is collected first, and only a later tap, with the
        // timer running again, opens the building's window.
        if (post.IsRewardReady) Collect(post, view);
        else if (post.IsBuilt) Focus(id, () => _parkBuildingWindow.EnableView(id));
        else if (post.IsUnlocked) posts.Build(id);
        else OpenWindow(id);
    }

    public void OpenWindow(string? focusOn)
    {
        // Filling comes before focusing, since SmoothFocusOn ignores an id that has no card yet.
        FillWindow();
        _window.Activate();
        if (focusOn is not null && _window.Activated) _window.SmoothFocusOn(focusOn);
    }

    private static CityBuildingView? ViewOf(ParkTradePost post) => ParkLocationView.TryGetParkBuildingView(post.ID, out var view) ? view : null;

    private void Collect(ParkTradePost post, CityBuildingView view)
    {
        // The inner call pays the reward and restarts the cycle; the effect then shows the very
        // sum that was paid.
        view.EnableMoneyEffect(posts.Collect(post));
        AudioController.CallTrigger(AudioController.RewardTrigger);
    }

    /// <summary>
    /// Without a view onArrival is dropped, so nothing is opened or built.
    /// </summary>
    private void Focus(string id, Action onArrival)
    {
        if (ParkLocationView.TryGetParkBuildingView(id, out var view)) _camera.SetPositionSmooth(view.CameraPosition, FocusSeconds, onArrival);
        else Log.EmptyTraceLog($"Camera focusing aborted because {id} view is null", JournalLevel.Error);
    }

    private void FillWindow()
    {
        foreach (var post in posts.All) _window.UpdateView(posts.CardOf(post));
    }

    /// <summary>Campaigns and cycles begin and end while the player looks.</summary>
    private void RefreshWindow()
    {
        if (_window.Activated) FillWindow();
    }

    private void ShowLevel(ParkTradePost post)
    {
        ViewOf(post)?.ChangeLevel(post.Level);
        // This also refreshes both windows, so a new level needs no call of its own for them.
        ShowManager(post);
    }

    private void ShowManager(ParkTradePost post)
    {
        ViewOf(post)?.SetManagerActive(post.IsCollectionAutomated);
        _parkBuildingWindow.UpdateView(post.ID);
        RefreshWindow();
    }

    private void ShowSign(ParkTradePost post)
    {
        if (ViewOf(post)?.Canvas is not { } sign) return;

        if (!post.IsBuilt) sign.SetBuildIconActive(post.IsUnlocked);
        else if (post.IsRewardReady) sign.SetReward(posts.RewardOf(post));
        else sign.SetTimer(post.RewardTimerSeconds);
    }

    private void PointAt(ParkTradePost? post)
    {
        var eye = _cameraView.Camera;
        _rewardReadyPost = post is null ? null : ViewOf(post);
        // A building in sight hides the pointer but stays its target.
        if (_rewardReadyPost is null || _rewardReadyPost.IsSeenBy(eye)) _pointerButton.SetActiveOptimize(false);
        else _pointerButton.Setup(eye, eye.Pose.Position + eye.Pose.Forward * Ahead, _rewardReadyPost.Pose.Position);
    }

    /// <summary>From the factory the button only leads to the park; there it leads to the site and builds.</summary>
    private void GoAndBuild(string id)
    {
        if (_park.IsParkActive)
        {
            _window.Close();
            // Building waits for the camera to arrive, and posts.Build checks again then whether
            // the post can be built.
            Focus(id, () => posts.Build(id));
            return;
        }

        _window.LeadBackTo(null);
        _window.CloseInstant();
        _park.GoToPark();
    }
}
