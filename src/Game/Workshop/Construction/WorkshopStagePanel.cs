/*
 * Draws one construction stage as a card whose parts are switched on and off by its status. Build
 * creates all the parts once, SetCallbacks connects the three buttons, and Show then decides which
 * of them are visible and fills in the texts and the bar. A null status means that the stage is
 * done.
 */
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>One stage of the construction: locked, collecting, being built, or done.</summary>
public sealed class WorkshopStagePanel : Component, ILayout
{
    private const int Stages = 2;

    private static readonly AdInfo SkipAdvert = new(AdInfo.AdType.Rewarded, "workshop", "speed up", "workshop", AdTypeRequired: true);

    private Area _card = null!;
    private Image _picture = null!, _builtIcon = null!, _lockIcon = null!;
    private TextLabel _header = null!, _description = null!;
    private Bar _progressBar = null!;
    private Button _buildButton = null!, _finishBuildButton = null!;
    private RewardAdButton _adSkipButton = null!;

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
        _progressBar = _card.Bar(height: 64);
        _buildButton = _card.Button("createbuild.UI", size: ButtonSize.Large).Named("build");
        _adSkipButton = _card.RewardAd(default, ButtonSize.Large).Named("skip by advert");
        _finishBuildButton = _card.Button("end.button.workshop", Tint.Yellow, size: ButtonSize.Large).Named("finish");
    }

    /// <summary>
    /// Needs the buttons that Build creates, so it must come after it.
    /// </summary>
    public void SetCallbacks(Action onBuild, Action onRewardedSkip, Action onFinish)
    {
        _buildButton.Clicked.Add(onBuild);
        _adSkipButton.OnReward(SkipAdvert, onRewardedSkip);
        _finishBuildButton.Clicked.Add(onFinish);
    }

    public void LockAdvert(GameTimestamp? until) => _adSkipButton.SetEndTime(until);

    /// <param name="number">From 1.</param>
    /// <param name="status">Null for a stage that is done.</param>
    public void Show(int number, ConstructionStatus? status)
    {
        // A null status does not match the pattern, so a finished stage has neither a bar nor an
        // advert button.
        bool isUnderWay = status is { IsBuilding: true, CanFinish: false };
        _card.Recolour(status is null ? Tint.Green : status is { IsLocked: true } ? Tint.Grey : Tint.White);
        _picture.Sprite = Sprites.Get(number == 1 ? "workshop/shell" : "workshop/hall");
        _header.Say("stage.workshop", number, Stages);
        _description.Say(DescriptionOf(status));
        _builtIcon.SetActiveOptimize(status is null);
        _lockIcon.SetActiveOptimize(status is { IsLocked: true });
        _progressBar.SetActiveOptimize(isUnderWay || status is { IsCollecting: true });
        _buildButton.SetActiveOptimize(status is { IsCollecting: true });
        // The button is visible during the whole collecting but can be pressed only once
        // everything is there.
        _buildButton.Interactable = status is { CanStart: true };
        _adSkipButton.SetActiveOptimize(isUnderWay);
        _finishBuildButton.SetActiveOptimize(status is { CanFinish: true });
        // A finished stage has no numbers to show, and its bar is hidden.
        if (status is { } current) ShowProgress(current);
    }

    /// <summary>
    /// The order of the arms matters: CanStart implies IsCollecting, so it has to be tested first,
    /// or a full stage would still ask for products. In the same way CanFinish comes before the
    /// last arm, which is left with the running build.
    /// </summary>
    private static Phrase DescriptionOf(ConstructionStatus? status) => status switch
    {
        null => "done.stage.workshop",
        { IsLocked: true, Requirement: var requirement } => requirement,
        { CanStart: true } => "ready.build.workshop",
        { IsCollecting: true, Need: var need } => Phrase.Of("production.workshop", need),
        { CanFinish: true } => "complete.workshop",
        _ => "building.workshop",
    };

    private void ShowProgress(ConstructionStatus status)
    {
        if (status.IsCollecting)
        {
            // The percentage is whole-number arithmetic, so the multiplication comes first: 7 of
            // 30 gives 700 / 30 = 23, while 7 / 30 would already be 0. Required must be above 0
            // here. The bar itself takes the exact fraction.
            _progressBar.Show((float)status.Collected / status.Required, $"{status.Amounts}  ·  {100 * status.Collected / status.Required}%");
            return;
        }
        _progressBar.Show(status.Progress);
        _progressBar.Label.Say(Phrase.Time(status.SecondsLeft));
        // Reached only outside collecting, where the advert button can be visible; it names the
        // time that one advert takes off.
        _adSkipButton.SetText(Phrase.Plain("−{0}", Phrase.Time(status.SkippedSeconds)));
    }
}
