namespace Velmora.Game;

/// <summary>What the warehouse window shows of an order.</summary>
/// <param name="Client">A picture of who wants it.</param>
/// <param name="Product">A picture of what is wanted.</param>
/// <param name="Sticker">What is special about it; empty for most.</param>
public sealed record OrderItem(string Client, string Name, string Product, int ProductCount, string Reward, string Sticker = "", Tint StickerTint = Tint.Violet)
{
    public bool IsGoodDeal { get; init; }
}
