using System.Numerics;

namespace Velmora.Game;

/// <summary>Ranks the players of an event. The player's own row, and the heading of the rows in sight, stay pinned when they scroll away.</summary>
[Window]
public sealed partial class LeaderboardWindow : PanelBase
{
    private const float FocusSeconds = 1;

    /// <summary>The share of a row that may be cut off while it still counts as seen.</summary>
    private const float Margin = .3f;

    private LeaderboardStandings? _standings;
    private GameTimestamp _end;

    /// <summary>The best rank of the pinned heading; 0 before it is filled.</summary>
    private int _pinnedRange;

    public override bool KeepsMoneyInSight => true;

    public override void Initialize()
    {
        ViewHolder.AddView(this, 0);
        _playerButton.Clicked.Add(FocusOnPlayer);
        _virtualList.ScrollRect!.Scrolled.Add(CheckPlayerVisibility);
    }

    public void SetRewardsButtonCallback(Action callback) => _rewardsButton.Clicked.Add(callback);

    /// <summary>Opens at the top of the list.</summary>
    public void ActivateMainPanel(CityEventType city, GameTimestamp end, LeaderboardStandings standings)
    {
        Fill(city, end, standings);
        Activate();
        _virtualList.ScrollRect!.Position = Vector2.Zero;
        _virtualList.Invalidate();
        CheckPlayerVisibility();
    }

    public void Fill(CityEventType city, GameTimestamp end, LeaderboardStandings standings)
    {
        (_standings, _end, _pinnedRange) = (standings, end, 0);
        _title.Say(CityLook.NameOf(city));
        _descriptionText.Say("desc.leaderboard", Money.Icon(Money.CoinOf(city)));
        _playerExclusiveItem.UpdateValues(standings.ParticipantAt(standings.PlayerVirtualIndex)!.Value);
        ShowRemainingTime();
        _virtualList.SetSource(new LeaderboardVirtualItemSource(standings));
    }

    protected override void OnFrame() => ShowRemainingTime();

    private void ShowRemainingTime() => _remainingTime.Show(GameTime.Now.SecondsUntil(_end));

    private void FocusOnPlayer() => _virtualList.AnimateScrollToElement(_standings!.PlayerVirtualIndex, FocusSeconds);

    private void CheckPlayerVisibility()
    {
        if (_standings is not { } standings) return;
        var (top, bottom) = _virtualList.InSight;
        int first = Math.Clamp((int)top, 0, standings.Count - 1), last = Math.Clamp((int)bottom, first, standings.Count - 1);
        var range = standings.RangeAt(first);
        bool pinsRange = !standings.IsHeading(first) && standings.RangeAt(last).MinRank == range.MinRank;
        _rangeExclusiveItem.Object.SetActive(pinsRange);
        if (pinsRange && range.MinRank != _pinnedRange)
        {
            _pinnedRange = range.MinRank;
            _rangeExclusiveItem.UpdateValues(range);
        }

        int player = standings.PlayerVirtualIndex;
        float covered = pinsRange ? 1 : 0;
        _playerButton.Object.SetActive(player + Margin < top + covered || player + 1 - Margin > bottom);
    }
}
