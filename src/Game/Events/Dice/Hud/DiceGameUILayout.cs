/*
 * Drives what is drawn over the dice board and passes presses on to the callbacks it is given; it
 * decides no rules itself. Init and LeadToShop connect the buttons, and LayOver hands over the
 * camera and the sectors, after which OnLate moves each label with its sector every time it runs.
 * The owner pushes new state through RefreshButtons, ShowBalances and the other Show methods. The
 * label tween and the banner run on their own until they end or ResetAnimations stops them.
 */
using System.Numerics;
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>What the buttons of the board go by.</summary>
public readonly record struct DiceButtons(int GameMoves, bool IsSuperGameActive, bool IsMoveInProgress)
{
    public (int Used, int Most) FreeRolls { get; init; }

    /// <summary>Set while the day's free rolls are used up.</summary>
    public GameTimestamp? FreeRollEndTime { get; init; }

    /// <summary>More moves would follow the present one.</summary>
    public bool CanStopAutoPlay { get; init; }
}

/// <summary>What lies over the board of the dice game: the labels of its sectors, the way to the super game, and the buttons that roll.</summary>
public sealed partial class DiceGameUILayout : Component, ILayout
{
    public const string MoveSprite = "<sprite=\"DICE_GAME_Cube\" index=0>";

    /// <summary>
    /// With a single move left the auto-play button stays locked, and only the plain roll is open.
    /// </summary>
    private const int LeastMovesForAutoPlay = 2;
    private const double LabelsAnimationTime = 1.1;

    private static readonly AdInfo FreeRollAdvert = new(AdInfo.AdType.Rewarded, "dice roll", "free roll", "free roll");

    private Button _defaultRollButton = null!, _autoPlayButton = null!;
    private RewardAdButton _freeRollButton = null!;
    private Pill _coins = null!, _crystals = null!, _managerCoins = null!, _gameMoves = null!;
    private TextLabel _topHeaderText = null!, _endTimeText = null!, _bannerText = null!;
    private Sign _rollPrice = null!, _topDescriptionText = null!;
    private Bar _superGameBar = null!;
    private Area _superGameGlow = null!;
    private Animator _bannerAnimator = null!;
    private Camera? _cam;
    /// <summary>
    /// Empty until LayOver, which keeps OnLate from touching the camera while it is still null.
    /// </summary>
    private IReadOnlyList<DiceGameSector> _sectors = [];
    /// <summary>
    /// The half of the label animation now running, kept so that a new animation or a reset can
    /// kill it.
    /// </summary>
    private Tween? _labelsAnimation;

    /// <summary>One for each sector.</summary>
    public IReadOnlyList<DiceGameSectorReward> Rewards { get; private set; } = [];

    public Button CloseButton { get; private set; } = null!;

    public UiRect RollButtonRect => _defaultRollButton.Rect;

    public void Init(Action onDefaultRoll, Action onAutoPlay, Action<AdWatchResult> onFreeRoll, Action onClose)
    {
        _defaultRollButton.Clicked.Add(onDefaultRoll);
        _autoPlayButton.Clicked.Add(onAutoPlay);
        _freeRollButton.SetWatchAdListener(FreeRollAdvert, onFreeRoll);
        CloseButton.Clicked.Add(onClose);
    }

    /// <summary>What the pluses beside the balances do.</summary>
    public void LeadToShop(Action coins, Action crystals, Action moves)
    {
        _coins.Plus.Clicked.Add(coins);
        _crystals.Plus.Clicked.Add(crystals);
        _gameMoves.Plus.Clicked.Add(moves);
    }

    /// <summary>What is won flies to the balances over the board.</summary>
    public void Receive(FlyingMoneyEffectHolder rewards)
    {
        rewards.AddInFront("soft", _coins.Icon.Rect);
        rewards.AddInFront("hard", _crystals.Icon.Rect);
        rewards.AddInFront("managercoins", _managerCoins.Icon.Rect);
        rewards.AddInFront("dicegamemove", _gameMoves.Icon.Rect);
    }

    /// <summary>
    /// Needs no more sectors than there are labels, because OnLate indexes Rewards by sector. The
    /// city's lower-case name completes the keys of the heading and the description.
    /// </summary>
    public void LayOver(Camera cam, IReadOnlyList<DiceGameSector> sectors, CityEventType city)
    {
        (_cam, _sectors) = (cam, sectors);
        _topHeaderText.Say($"head.dicegame.{city.LowerName()}");
        _topDescriptionText.Say($"desc.dicegame.{city.LowerName()}");
    }

    /// <summary>
    /// While a move runs, all is locked but the auto-play button, and that only if CanStopAutoPlay
    /// turns it into a stop button. Idle with 1 move, the roll is open and auto-play is not; with 2
    /// both are. In an idle super game the roll stays open, while auto-play and the free roll are
    /// locked.
    /// </summary>
    public void RefreshButtons(DiceButtons state)
    {
        bool isIdle = !state.IsMoveInProgress, isUsual = isIdle && !state.IsSuperGameActive;
        _gameMoves.Amount.Text = $"{state.GameMoves}";
        CloseButton.Interactable = _defaultRollButton.Interactable = isIdle;
        _coins.Plus.Interactable = _crystals.Plus.Interactable = _gameMoves.Plus.Interactable = isIdle;
        _autoPlayButton.Say(state.CanStopAutoPlay ? "stop.dicegame" : "auto.dicegame");
        _autoPlayButton.Interactable = state.CanStopAutoPlay || (isUsual && state.GameMoves >= LeastMovesForAutoPlay);

        var used = Phrase.Of("start.free.dicegame", state.FreeRolls.Used, state.FreeRolls.Most);
        _freeRollButton.SetText(Phrase.Plain("{0}\n<size=30>{1}</size>", Phrase.Of("free.shop"), used));
        if (state.FreeRollEndTime is null) _freeRollButton.StopTimer();
        else _freeRollButton.SetEndTime(state.FreeRollEndTime);
        // An end time locks the free roll until a later call brings null; the countdown itself
        // doesn't unlock it here.
        _freeRollButton.Interactable = isUsual && state.FreeRollEndTime is null;
    }

    public void ShowBalances(double coins, int crystals, int managerCoins)
    {
        _coins.Amount.Text = Utils.ShortString(Utils.RoundDown(coins));
        _crystals.Amount.Text = Utils.ShortBalance(crystals);
        _managerCoins.Amount.Text = Utils.ShortBalance(managerCoins);
    }

    /// <summary>
    /// The cast keeps the fraction: 3 steps of 4 fill 0.75 of the bar, where whole numbers would
    /// give 0. Steps beyond the need leave it full, and the label then names the super game instead
    /// of counting.
    /// </summary>
    public void ShowSuperGameCounter(int steps, int needed)
    {
        _superGameBar.Show(Math.Min(1, steps / (float)needed));
        _superGameBar.Label.Say(steps >= needed ? "super.dicegame" : Phrase.Plain("{0}/{1}", steps, needed));
    }

    /// <summary>Its roll costs nothing.</summary>
    public void ShowSuperGame(bool state)
    {
        _superGameGlow.Object.SetActive(state);
        _defaultRollButton.Look.Tint = state ? Tint.Yellow : Tint.Green;
        _rollPrice.Say(state ? "free.shop" : Phrase.Plain("−1"));
    }

    /// <summary>
    /// A time already past shows as zero rather than as a negative span.
    /// </summary>
    public void UpdateEventEndTime(long seconds) => _endTimeText.Say(
        Phrase.Plain("{0} {1}", Money.Icon("line/clock"), Phrase.Time(Math.Max(0, seconds), units: 2)));

    /// <summary>
    /// Fast animations play the banner at double speed, so its 2.2 takes 1.1. It is switched on
    /// first, as Build and OnLate leave it off.
    /// </summary>
    public void ShowBanner(Phrase text, bool fastAnimations)
    {
        _bannerText.Say(text);
        _bannerAnimator.Object.SetActive(true);
        _bannerAnimator.Speed = fastAnimations ? 2 : 1;
        _bannerAnimator.Play(BannerStart);
    }

    /// <summary>The labels shrink away and grow again.</summary>
    public void AnimateRewards(Action onFadedOut)
    {
        _labelsAnimation?.Kill();
        // Each half takes 0.55. The callback runs between them, when the labels have shrunk to
        // nothing, so their contents can change unseen.
        _labelsAnimation = this.Over(LabelsAnimationTime / 2, share => ScaleLabels(1 - share)).OnEnd(() =>
        {
            onFadedOut();
            _labelsAnimation = this.Over(LabelsAnimationTime / 2, ScaleLabels).With(Ease.OutBack);
        });
    }

    /// <summary>Ends what was going on when the board closed.</summary>
    public void ResetAnimations()
    {
        // Killing the tween leaves the labels at whatever size they had, so full scale is restored
        // after it, not before.
        _labelsAnimation?.Kill();
        ScaleLabels(1);
        _bannerAnimator.Object.SetActive(false);
    }

    /// <summary>
    /// Places the labels anew from the sectors' present poses, then switches off a banner that has
    /// played to its end.
    /// </summary>
    protected override void OnLate()
    {
        for (int i = 0; i < _sectors.Count; i++) Rewards[i].Follow(_sectors[i], _cam!);
        if (_bannerAnimator.Progress >= 1) _bannerAnimator.Object.SetActive(false);
    }

    private void ScaleLabels(float scale)
    {
        for (int i = 0; i < Rewards.Count; i++) Rewards[i].Rect.LocalScale = new Vector3(scale);
    }
}
