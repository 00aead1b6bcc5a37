using Velmora.Engine;

namespace Velmora.Game;

/// <summary>
/// Starts a game of chests for crystals. Where it has just taken the place of a start for tickets, costs half of all crystals, or a ticket
/// can be had for nothing, the first click only says so.
/// </summary>
internal sealed class CrystalStart(Button button)
{
    private readonly SecondThoughts _thoughts = new(TooltipButton.Hint(Area.On(button.Object, Theme.Factory), default));
    private Func<bool> _isTicketWaiting = static () => false;
    private int _crystals, _balance;
    private bool _isNew;

    private bool AsksFirst => _balance >= _crystals && (_isNew || ((2 * _crystals >= _balance || _isTicketWaiting()) && !_thoughts.AreHeld));

    public void Init(Action start) => button.Clicked.Add(() =>
    {
        if (_thoughts.AreBeingRead) return;
        if (AsksFirst) Ask();
        else start();
    });

    public void AskWhile(Func<bool> isTicketWaiting) => _isTicketWaiting = isTicketWaiting;

    public void SetPrice(int games, int crystals)
    {
        _crystals = crystals;
        button.Verb.Say(MiniGameUILayout.PrizeOf(games));
        button.Text = Money.Hard(crystals);
    }

    /// <summary>Who has too few may press it all the same, and is offered what is missing.</summary>
    public void OnCrystalsChanged(int balance)
    {
        _balance = balance;
        button.Look.IsOff = balance < _crystals;
    }

    public void Offer(bool isOffered, bool replacesTickets)
    {
        button.Object.SetActive(isOffered);
        _isNew |= replacesTickets;
    }

    private void Ask()
    {
        _isNew = false;
        _thoughts.Raise(Phrase.Of(_isTicketWaiting() ? "miniGame.taskTickets" : "miniGame.fewTickets", Money.Hard(_crystals)));
    }
}
