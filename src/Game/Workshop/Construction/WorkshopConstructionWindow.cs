using Velmora.Engine;

namespace Velmora.Game;

/// <summary>The two stages of the workshop's construction, below the site itself.</summary>
[Window]
public sealed partial class WorkshopConstructionWindow : BuildingCard
{
    private WorkshopStagePanel _stage1Panel = null!, _stage2Panel = null!;

    /// <summary>What the workshop will bring; it stands where the second stage comes later.</summary>
    private Area _prospects = null!;

    /// <summary>Where a lesson points.</summary>
    public UiRect LastFinishButtonRect => _stage2Panel.FinishButtonRect;

    public override void Initialize() => ViewHolder.AddView(this, 0);

    public void SetCallbacks(Action onBuild, Action onRewardedSkip, Action onFinish)
    {
        _stage1Panel.SetCallbacks(onBuild, onRewardedSkip, onFinish);
        _stage2Panel.SetCallbacks(onBuild, onRewardedSkip, onFinish);
    }

    public void LockAdvert(GameTimestamp? until)
    {
        _stage1Panel.LockAdvert(until);
        _stage2Panel.LockAdvert(until);
    }

    /// <summary>The second stage is not spoken of before the first is built.</summary>
    public void Show(ConstructionStatus status)
    {
        bool isSecond = status.Stage > WorkshopStage.Stage1Building;
        _stage1Panel.Show(1, isSecond ? null : status);
        _stage2Panel.SetActiveOptimize(isSecond);
        _prospects.SetActiveOptimize(!isSecond);
        if (isSecond) _stage2Panel.Show(2, status);
    }
}
