using Velmora.Engine;

namespace Velmora.Game;

/// <summary>One stage of the construction: locked, collecting, being built, or done.</summary>
public sealed class WorkshopStagePanel : Component, ILayout
{
    private const int Stages = 2;

    /// <summary>Room for its button, also before there is one: then that never lies where the builders were called.</summary>
    private const float ProgressHeight = 108;

    private static readonly AdInfo SkipAdvert = new(AdInfo.AdType.Rewarded, "workshop", "speed up", "workshop", AdTypeRequired: true);

    private Area _card = null!, _progress = null!;
    private Image _picture = null!, _builtIcon = null!, _lockIcon = null!;
    private TextLabel _header = null!, _description = null!;
    private Bar _progressBar = null!;
    private Button _buildButton = null!, _finishBuildButton = null!, _leadButton = null!;
    private RewardAdButton _adSkipButton = null!;

    /// <summary>Stands in the place of the button that calls the builders until they have all that they need.</summary>
    public SupplyPanel Supply { get; private set; } = null!;

    public UiRect FinishButtonRect => _finishBuildButton.Rect;

    public void Build(Area area)
    {
        _card = area.AsColumn().FitHeight().CardColumn(gap: Gap.Medium);
        var head = _card.Row(Gap.Medium);
        _picture = head.Plate("tile/blue").Sized(160, 160).Icon("workshop/foundation", 0).Inset();
        var texts = head.Column(Gap.Tight).Fill();
        _header = texts.Heading(size: TextSize.Large);
        _description = texts.Description(size: TextSize.Medium);
        _builtIcon = head.Icon("sign/tick", 96);
        _lockIcon = head.Icon("sign/lock", 96);
        _progress = _card.Row(Gap.Medium).Sized(height: ProgressHeight);
        _progressBar = _progress.Bar(height: 64).Fill();
        _adSkipButton = _progress.RewardAd(default).Sized(320).Named("skip by advert");
        _leadButton = _card.Button("go.tasks", size: ButtonSize.Large).Named("lead");
        Supply = _card.Add<SupplyPanel>();
        _buildButton = _card.Button("createbuild.UI", size: ButtonSize.Large).Named("build");
        _finishBuildButton = _card.Button("end.button.workshop", Tint.Yellow, size: ButtonSize.Large).Named("finish");
    }

    /// <inheritdoc cref="WorkshopConstructionWindow.SetCallbacks"/>
    public void SetCallbacks(Action onBuild, Action onRewardedSkip, Action onFinish, Action onLead)
    {
        _leadButton.Clicked.Add(onLead);
        _buildButton.Clicked.Add(onBuild);
        _adSkipButton.OnReward(SkipAdvert, onRewardedSkip);
        _finishBuildButton.Clicked.Add(onFinish);
        _finishBuildButton.SayWhyGrey(static () => "still.building.workshop");
    }

    public void LockAdvert(GameTimestamp? until) => _adSkipButton.SetEndTime(until);

    /// <param name="number">From 1.</param>
    /// <param name="status">Null for a stage that is done.</param>
    public void Show(int number, ConstructionStatus? status)
    {
        bool isUnderWay = status is { IsBuilding: true, CanFinish: false };
        _card.Recolour(status is null ? Tint.Green : status is { IsLocked: true } ? Tint.Grey : Tint.White);
        _picture.Sprite = Sprites.Get(number == 1 ? "workshop/shell" : "workshop/hall");
        _header.Say("stage.workshop", number, Stages);
        _description.Say(DescriptionOf(status));
        _builtIcon.SetActiveOptimize(status is null);
        _lockIcon.SetActiveOptimize(status is { IsLocked: true });
        _leadButton.SetActiveOptimize(status is { IsLocked: true });
        _progress.SetActiveOptimize(status is { IsBuilding: true } or { IsCollecting: true });
        Supply.SetActiveOptimize(status is { IsCollecting: true, CanStart: false });
        _buildButton.SetActiveOptimize(status is { CanStart: true });
        _adSkipButton.SetActiveOptimize(isUnderWay);
        _finishBuildButton.SetActiveOptimize(status is { IsBuilding: true });
        _finishBuildButton.Interactable = status is { CanFinish: true };
        if (status is { } current) ShowProgress(current);
    }

    private static Phrase DescriptionOf(ConstructionStatus? status) => status switch
    {
        null => "done.stage.workshop",
        { IsLocked: true, Requirement: var requirement } => requirement,
        { CanStart: true } => "ready.build.workshop",
        { IsCollecting: true } collecting => collecting.AwaitsTier
            ? Phrase.Lines(Phrase.Of("production.workshop", collecting.Need), collecting.RequirementOfSecond)
            : Phrase.Of("production.workshop", collecting.Need),
        { CanFinish: true } => "complete.workshop",
        _ => "building.workshop",
    };

    private void ShowProgress(ConstructionStatus status)
    {
        if (status.IsCollecting)
        {
            _progressBar.Show((float)status.Collected / status.Required, $"{status.Amounts}  ·  {100 * status.Collected / status.Required}%");
            return;
        }
        _progressBar.Show(status.Progress);
        _progressBar.Label.Say(status.CanFinish ? default : Phrase.Time(status.SecondsLeft));
        _adSkipButton.SetText(Phrase.Plain("−{0}", Phrase.Time(status.SkippedSeconds)));
    }
}
