using Velmora.Engine;

namespace Velmora.Game;

/// <summary>The button that starts a game for crystals. Where it has just taken the place of one for tickets, the first click only says so.</summary>
internal sealed class CrystalStart(Button button)
{
    private readonly SecondThoughts _thoughts = new(TooltipButton.Hint(Area.On(button.Object, Theme.Factory), default));
    private string _price = "";
    private bool _asksFirst;

    public void Init(Action start) => button.Clicked.Add(() =>
    {
        if (_asksFirst) Ask();
        else if (!_thoughts.AreBeingRead) start();
    });

    public void SetPrice(int games, int crystals)
    {
        _price = Money.Hard(crystals);
        button.Say("miniGame.rewardButton", games, _price);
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
