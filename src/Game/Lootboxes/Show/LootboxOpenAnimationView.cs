using System.Collections;
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Lies over the stage of a box: shows its rewards card by card, and at the end all of them together.</summary>
[Window]
public partial class LootboxOpenAnimationView : PanelBase, ILayout
{
    /// <summary>Seconds that a card stays unless the player asks for the next one.</summary>
    private const double ReadingTime = 2;

    /// <summary>So many rewards at most are shown larger in the end, as far as the window is wide enough.</summary>
    private const int Few = 4;

    private const float ScaleOfFew = 1.3f;

    private TextLabel _headerText = null!;
    private Area _stages = null!;
    private Area[] _backs = [];
    private LootStrip _strip = null!;
    private LootCard _card = null!, _nextCard = null!;
    private LootOverview _overview = null!;
    private Button _closeButton = null!, _skipButton = null!, _skipStageButton = null!, _anywhere = null!;
    private IReadOnlyList<LootLook> _loot = [];
    private Routine? _showCoroutine;

    public LootboxOpenAnimationView() => UseDarkBackground = false;

    /// <summary>How many cards have come out of the box.</summary>
    public int Revealed { get; private set; }

    /// <summary>The next card can come as it should look.</summary>
    public bool IsNextReady => _nextCard.IsReady;

    /// <summary>All rewards lie side by side.</summary>
    public bool ShowEnded { get; private set; }

    /// <summary>A card has been seen long enough, and the box holds more.</summary>
    public Listeners OnCardSeen { get; } = new();

    public Listeners OnSkipStage { get; } = new();

    public Listeners OnShowEnded { get; } = new();

    public Listeners OnCloseAsked { get; } = new();

    private float FreeWidth => Object.GetAbove<Canvas>()!.Rect.Size.X - 2 * Gap.Wide;

    /// <summary>How high it reaches, and how many rows of rewards have room above.</summary>
    protected virtual (float Height, int RowsAbove) Stage => (560, 3);

    public override void Initialize()
    {
        ViewHolder.AddView(this, 0);
        _skipButton.Clicked.Add(ShowAfterStages);
        _skipStageButton.Clicked.Add(OnSkipStage.Raise);
        _anywhere.Clicked.Add(OnSkipStage.Raise);
        _closeButton.Clicked.Add(OnCloseAsked.Raise);
        SetOnSwipeCallBack(way => _overview.Turn(ShowEnded ? -Math.Sign(way.Horizontal) : 0));
    }

    public void Activate(Phrase title, IReadOnlyList<LootLook> loot)
    {
        (_loot, Revealed, ShowEnded) = (loot, 0, false);
        _headerText.Say(title);
        _stages.Object.SetActive(true);
        _overview.Object.SetActive(false);
        _closeButton.Object.SetActive(false);
        HideCard();
        _strip.Show(loot, seen: 0);
        _nextCard.Await(loot is [var first, ..] ? first : null);
        Activate();
    }

    /// <summary>Escape first skips the cards, then closes.</summary>
    public override void ProcessBackButtonPressed()
    {
        if (ShowEnded) OnCloseAsked.Raise();
        else ShowAfterStages();
    }

    public void ShowReward()
    {
        if (ShowEnded) return;
        HideCard();
        if (Revealed < _loot.Count) _showCoroutine = Run(AnimateReward(_loot[Revealed]));
        else ShowAfterStages();
    }

    /// <summary>Cuts the card short; after the last one all are shown.</summary>
    public void HideCurrentReward()
    {
        HideCard();
        if (Revealed >= _loot.Count) ShowAfterStages();
    }

    public void ShowAfterStages()
    {
        if (ShowEnded) return;
        ShowEnded = true;
        HideCard();
        OnShowEnded.Raise();
        _headerText.Say("lootboxes.rewardoverview");
        _stages.Object.SetActive(false);
        _closeButton.Object.SetActive(true);
        _overview.Rect.LocalScale = new(_loot.Count <= Few ? Math.Clamp(FreeWidth / (_loot.Count * CellWidth), 1, ScaleOfFew) : 1);
        _overview.Show(_loot);
        AudioController.CallTrigger(AudioController.RewardTrigger);
    }

    private IEnumerator AnimateReward(LootLook loot)
    {
        Revealed++;
        _card.Show(loot);
        _strip.Show(_loot, Revealed);
        ShowBacks(_loot.Skip(Revealed));
        _nextCard.Await(_loot.ElementAtOrDefault(Revealed));
        AudioController.CallTrigger(AudioController.LootboxCardTrigger);
        yield return Wait.Seconds(ReadingTime);
        _card.Leave();
        yield return Wait.Seconds(LootCard.LeavingTime);
        _showCoroutine = null;
        if (Revealed < _loot.Count) OnCardSeen.Raise();
        else ShowAfterStages();
    }

    /// <summary>The next cards wait face down; their rims tell how rare they are.</summary>
    private void ShowBacks(IEnumerable<LootLook> waiting)
    {
        foreach (var (place, back) in _backs.Index())
        {
            var loot = waiting.ElementAtOrDefault(place);
            back.Object.SetActive(loot is not null);
            if (loot is not null) back.Get<Image>()!.Sprite = Sprites.Get($"lootbox/back.{loot.Rarity.Name()}");
        }
    }

    private void HideCard()
    {
        Stop(_showCoroutine);
        _card.Object.SetActive(false);
        if (Revealed == 0) ShowBacks([]);
    }
}
