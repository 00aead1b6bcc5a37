using Velmora.Engine;

namespace Velmora.Game;

/// <summary>The button that starts a game for crystals. Where it has just taken the place of one for tickets, the first click only says so.</summary>
internal sealed class CrystalStart(Button button)
{
    private readonly SecondThoughts _thoughts = new(TooltipButton.Hint(Area.On(button.Object, Theme.Factory), default));
    private string _price = "";
    private int _crystals, _balance;
    private bool _asksFirst;

    public void Init(Action start) => button.Clicked.Add(() =>
    {
        if (_asksFirst && _balance >= _crystals) Ask();
        else if (!_thoughts.AreBeingRead) start();
    });

    public void SetPrice(int games, int crystals)
    {
        (_crystals, _price) = (crystals, Money.Hard(crystals));
        button.Say("miniGame.rewardButton", games, _price);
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
        _asksFirst |= replacesTickets;
    }

    private void Ask()
    {
        _asksFirst = false;
        _thoughts.Raise(Phrase.Of("miniGame.fewTickets", _price));
    }
}
