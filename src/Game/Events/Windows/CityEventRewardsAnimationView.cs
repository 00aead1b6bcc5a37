/*
 * Shows the rewards of an event as cards that advance by a timer. SetType comes first, because
 * ActivateWithAutoDisplay takes the title from the stored city. From then on ShowRewardAfter runs
 * one waiting routine at a time, which ends in ShowReward; a card that was seen or a stage that
 * was skipped starts the next wait.
 */
using System.Collections;
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Reveals what an event has paid, before a view of its city. No box hands out the cards: they follow each other by themselves.</summary>
[Window]
public sealed partial class CityEventRewardsAnimationView : LootboxOpenAnimationView, ICityEventRewardsReveal
{
    /// <summary>Seconds from a card that has left to the next one.</summary>
    private const double Pause = .9;

    private Image _backgroundImg = null!, _sky = null!, _view = null!, _logo = null!;
    private CityEventType _type;
    private Routine? _waiting;

    protected override (float Height, int RowsAbove) Stage => (760, 2);

    public override void Initialize()
    {
        base.Initialize();
        OnCardSeen.Add(() => ShowRewardAfter(Pause));
        // A skip drops the pause but still goes through the routine, which holds back until
        // IsNextReady.
        OnSkipStage.Add(() => ShowRewardAfter(0));
        OnCloseAsked.Add(Close);
    }

    public void SetType(CityEventType type)
    {
        _type = type;
        _backgroundImg.Sprite = Theme.Of(type).Sprite("event/hall");
        _sky.Sprite = Theme.Of(type).Sprite("event/backdrop.round");
        _view.Sprite = Sprites.Get(CityLook.PictureOf(type));
        _logo.Sprite = Sprites.Get(CityLook.IconOf(type));
    }

    public void ActivateWithAutoDisplay(IReadOnlyList<(Reward Reward, double Amount)> rewards, float delay, Action onClosed)
    {
        Activate(CityLook.NameOf(_type), [.. rewards.Select(static won => EventPrizes.LookOf(won.Reward, won.Amount))]);
        // If the window did not open, no closing will follow, so the caller is released here;
        // EventGreeting's chain of windows may depend on it.
        if (!Activated)
        {
            onClosed();
            return;
        }
        AddSingleOnClose(onClosed);
        AudioController.CallTrigger(AudioController.EventFanfareTrigger);
        ShowRewardAfter(delay);
    }

    private void ShowRewardAfter(double seconds)
    {
        // A skip during the .9 seconds replaces the wait in progress; otherwise two routines would
        // each show a card.
        Stop(_waiting);
        _waiting = Run(WaitAndShow(seconds));
    }

    private IEnumerator WaitAndShow(double seconds)
    {
        yield return Wait.Seconds(seconds);
        while (!IsNextReady) yield return null;
        ShowReward();
    }
}
