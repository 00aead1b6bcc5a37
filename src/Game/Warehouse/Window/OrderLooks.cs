namespace Velmora.Game;

/// <summary>The pictures and words by which the window shows orders and products.</summary>
internal static class OrderLooks
{
    /// <summary>One for each place in the list of offers.</summary>
    private static readonly string[] Regulars = ["client/grandpa", "client/banker", "client/shopkeeper"];

    private static readonly (string Icon, string Name)[] Products =
        [("product/panel", "panels.SnO"), ("product/slice", "slices.SnO"), ("product/tempered", "tempered.SnO")];

    public static string IconOf(ProductType product) => Products[(int)product].Icon;

    public static string NameOf(ProductType product) => Products[(int)product].Name;

    /// <param name="place">In the list of offers.</param>
    public static string ClientOf(IOrder order, int place = 0) => order switch
    {
        VipOrder => "client/vip",
        WorkshopMaterialOrder trade => trade.MaterialNumber == 1 ? "client/builder" : "client/joiner",
        SalesOrder => Regulars[place % Regulars.Length],
        WorkshopOrder => "workshop/hall",
        _ => "menu/managers",
    };

    public static string RewardIconOf(IOrder order) => order switch
    {
        VipOrder => "reward/lootbox",
        WorkshopMaterialOrder trade => trade.MaterialNumber == 1 ? "material/wood" : "material/bricks",
        _ => Money.CoinOf(SoftMoneyButton.CityEvent),
    };

    /// <summary>What an order pays, in pictures and amounts, on one line.</summary>
    public static string ShortReward(IOrder order) => OnOneLine(order.GetRewardStringForNewOrdersBlock());

    /// <summary>What an order pays, in words and pictures, on one line.</summary>
    public static Phrase Reward(IOrder order) => Phrase.From(() => OnOneLine(order.GetRewardString(withoutDescription: false)));

    private static string OnOneLine(string text) => text.Replace("\n", "  ", StringComparison.Ordinal);
}
