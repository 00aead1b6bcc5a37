namespace Velmora.Game;

/// <summary>The golden pass: whether the player has it in this season, and the tickets for later ones.</summary>
public sealed class PassPremium(IDataBase db)
{
    private readonly DbValue<bool> _isOwned = new(db, "PemiumIsActive", false, SaveType.CityIndependent);
    private readonly DbValue<int> _tickets = new(db, "PemiumTikets", 0, SaveType.CityIndependent);
    private readonly DbValue<int> _purchases = new(db, "PemiumTicketsPurchasedCount", 0, SaveType.CityIndependent);

    public bool IsOwned => _isOwned.Value;

    public int Tickets => _tickets.Value;

    /// <summary>The first purchase brings a second ticket.</summary>
    public bool WasNeverBought => _purchases.Value == 0;

    public void Buy()
    {
        _tickets.Save(Tickets + (WasNeverBought ? 2 : 1));
        _purchases.Save(_purchases.Value + 1);
        if (!IsOwned) UseTicket();
    }

    /// <summary>The season is golden if there is a ticket for it, and otherwise not.</summary>
    public void UseTicket()
    {
        _isOwned.Save(Tickets > 0);
        if (IsOwned) _tickets.Save(Tickets - 1);
    }
}
