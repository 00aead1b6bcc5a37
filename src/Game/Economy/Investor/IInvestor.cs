namespace Velmora.Game;

/// <summary>The visitor who brings money.</summary>
public interface IInvestor
{
    /// <summary>He is there and waits for a tap.</summary>
    bool IsInteractable { get; }

    /// <summary>Lets him come now, unless he is here already or a lesson forbids it.</summary>
    void Arrive();

    void Depart(bool isOfferAccepted);
}
