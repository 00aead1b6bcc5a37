/*
 * Meets the investor twice: the first time he is sent away with Escape, the second he is accepted.
 * In between, a click on the backdrop must leave the window open. The side button shows whether he
 * is waiting, and must vanish after either answer.
 */
using Velmora.Game;

namespace Velmora.Desktop.Tests;

/// <summary>The investor wants an answer: a click beside the window is none.</summary>
public sealed class InvestorTour() : TourCase(typeof(InvestorPanelView))
{
    private const string Call = $"{nameof(SideOffersPanel)}/{nameof(SideOfferType.Investor)}";

    /// <summary>
    /// Both timers get the same short value, so the second visit comes soon after the refusal.
    /// </summary>
    protected override GameSetup Setup => new GameSetup()
        .Sheet<BasicGameData>(static basic => basic.InvestorDataData.TimerAfterAccept = basic.InvestorDataData.TimerAfterDecline = 20);

    protected override void Prepare(GameDriver game) => FirstSteps.BeginToEarn(game);

    protected override void Play()
    {
        Game.SitOut(Call);
        Game.Tap("investor");
        LookAt<InvestorPanelView>();
        Close<InvestorPanelView>(Exit.Escape);
        Game.SeeNo(Call);

        Game.SitOut(Call);
        Game.Picture("investor waits");
        Game.Click(Call);
        StaysOpen<InvestorPanelView>(() => TryToLeave<InvestorPanelView>(Exit.Backdrop));
        Game.Click($"{nameof(InvestorPanelView)}/get.investor");
        Game.SeeNo(nameof(InvestorPanelView));
        Game.SeeNo(Call);
    }
}
