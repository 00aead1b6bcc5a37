using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Starts a game of chests for crystals.</summary>
internal sealed class CrystalStart(Button button)
{
    private int _crystals;

    /// <summary>On the corner of a button that can be paid.</summary>
    public Sign? Praise { private get; init; }

    public void Init(Action start) => button.Clicked.Add(start);

    public void SetPrice(int games, int crystals)
    {
        _crystals = crystals;
        button.Verb.Say(MiniGameUILayout.PrizeOf(games));
        button.Text = Price.Hard(crystals);
    }

    /// <summary>Who has too few may press it all the same, and is offered what is missing.</summary>
    public void OnCrystalsChanged(int balance)
    {
        button.Look.IsOff = balance < _crystals;
        Praise?.Object.SetActive(balance >= _crystals);
    }

    public void Offer(bool isOffered) => button.Object.SetActive(isOffered);
}
