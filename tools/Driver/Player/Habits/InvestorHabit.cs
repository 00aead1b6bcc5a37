using Velmora.Game;

namespace Velmora.Driver;

/// <summary>Accepts what the investor offers for an advert.</summary>
internal sealed class InvestorHabit : PlayerHabit
{
    [Inject] private IInvestor _investor = null!;
    [Inject] private IInvestorPanelShow _window = null!;

    public override void Act()
    {
        if (!Player.Manner.WatchesAdverts || !_investor.IsInteractable) return;
        _window.ShowOffer();
        Game.Click($"{nameof(InvestorPanelView)}/get.investor");
        Game.SkipUntil(() => !_investor.IsInteractable && !ViewHolder.AdActive, within: 60);
        Player.Diary.NoteFirst("investor");
    }
}
