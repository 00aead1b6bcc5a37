using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Starts a game of chests for crystals. Before each, the first click only tells the price, or where a ticket waits.</summary>
internal sealed class CrystalStart(Button button)
{
    private readonly SecondThoughts _thoughts = new(TooltipButton.Hint(Area.On(button.Object, Theme.Factory), default));
    private Func<bool> _isTicketWaiting = static () => false;
    private int _crystals, _balance;
    private bool _hasAsked;

    /// <summary>On the corner of a button that can be paid.</summary>
    public Sign? Praise { private get; init; }

    private bool AsksFirst => _balance >= _crystals && !(_hasAsked && _thoughts.AreHeld);

    public void Init(Action start) => button.Clicked.Add(() =>
    {
        if (_thoughts.AreBeingRead) return;
        bool asks = _hasAsked = AsksFirst;
        if (asks) Ask();
        else start();
    });

    public void AskWhile(Func<bool> isTicketWaiting) => _isTicketWaiting = isTicketWaiting;

    public void SetPrice(int games, int crystals)
    {
        _crystals = crystals;
        button.Verb.Say(MiniGameUILayout.PrizeOf(games));
        button.Text = Price.Hard(crystals);
    }

    /// <summary>Who has too few may press it all the same, and is offered what is missing.</summary>
    public void OnCrystalsChanged(int balance)
    {
        _balance = balance;
        button.Look.IsOff = balance < _crystals;
        Praise?.Object.SetActive(balance >= _crystals);
    }

    public void Offer(bool isOffered)
    {
        button.Object.SetActive(isOffered);
        _hasAsked &= isOffered;
    }

    private void Ask() =>
        _thoughts.Raise(Phrase.Of(_isTicketWaiting() ? "miniGame.taskTickets" : "miniGame.fewTickets", Price.Hard(_crystals)));
}
