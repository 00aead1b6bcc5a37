/*
 * Opens the offer, clicks to accept it, and waits until the investor is spent and the advert is
 * gone.
 */
using Velmora.Game;

namespace Velmora.Driver;

/// <summary>Accepts what the investor offers for an advert.</summary>
internal sealed class InvestorHabit : PlayerHabit
{
    private const double MinutesBetweenVisits = 10;

    [Inject] private IInvestor _investor = null!;
    [Inject] private IInvestorPanelShow _window = null!;

    public override void Act()
    {
        // TryAdvert comes last, so an advert is asked for only when the investor can be dealt with
        // at once.
        if (!_investor.IsInteractable || !Hands.AreFree || !Hands.TryAdvert("investor", MinutesBetweenVisits)) return;
        Hands.Act();
        _window.ShowOffer();
        Game.Click($"{nameof(InvestorPanelView)}/get.investor");
        Game.SkipUntil(() => !_investor.IsInteractable && !ViewHolder.AdActive, within: 60);
        Player.Diary.NoteFirst("investor");
    }
}
