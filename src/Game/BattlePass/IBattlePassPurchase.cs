namespace Velmora.Game;

/// <summary>The battle pass, as the shop and the events see it.</summary>
public interface IBattlePassPurchase
{
    /// <summary>The player has come far enough for the pass.</summary>
    bool IsActiveInTest { get; }

    /// <summary>The pass stays on until the season ends, however far the player has come.</summary>
    bool KeepBattlePassActive { get; }

    /// <summary>The golden pass was bought.</summary>
    void PurchaseTickets();

    void PurchaseBattlePassOffer(string? orderName, string? orderId);

    void PurchaseBattlePassBigOffer(string? orderName, string? orderId);

    void AddPoints(int points);
}
