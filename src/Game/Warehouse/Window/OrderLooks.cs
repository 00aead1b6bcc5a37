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

    /// <summary>Why loaders leave all else with the machines.</summary>
    public static Phrase First(ProductType ordered) => Phrase.Of("ordered.SnO", Phrase.Of(NameOf(ordered)));

    /// <summary>So many panels, or in their place so many pieces of another product.</summary>
    public static Phrase Either(double panels, ProductType other, int pieces) =>
        Phrase.Of("either.SnO", Money.Of(IconOf(ProductType.ProductType1), $"{panels:0}"), Money.Of(IconOf(other), $"{pieces}"));

    /// <param name="place">In the list of offers.</param>
    public static string ClientOf(IOrder order, int place = 0) => order switch
    {
        VipOrder => "client/vip",
        WorkshopMaterialOrder trade => trade.MaterialNumber == 1 ? "client/builder" : "client/joiner",
        SalesOrder => Regulars[place % Regulars.Length],
        WorkshopOrder => "workshop/hall",
        _ => "menu/managers",
    };

    public static string MaterialIconOf(WorkshopMaterialOrder trade) => trade.MaterialNumber == 1 ? "material/wood" : "material/bricks";

    /// <summary>The one thing for which a client is chosen.</summary>
    public static string Pay(IOrder order) => order is ISalesOrder sale ? Money.Soft(sale.Reward) : ShortReward(order);

    /// <summary>How much more than the worth of the goods a client pays, such as "+20%", "×2.6" or "×12.5"; nothing when he pays in kind.</summary>
    public static string ExtraOf(IOrder order, double worth)
    {
        if (order is not ISalesOrder sale || worth <= 0) return "";
        double times = sale.Reward / worth, percent = Math.Round((times - 1) * 100);
        return percent >= 100 ? $"×{times.ToString(times < 100 ? "0.#" : "N0")}" : percent > 0 ? $"+{percent:N0}%" : "";
    }

    /// <summary>What an order pays, in pictures and amounts, on one line.</summary>
    public static string ShortReward(IOrder order) => OnOneLine(order.GetRewardStringForNewOrdersBlock());

    /// <summary>What an order pays, in words and pictures, on one line.</summary>
    public static Phrase Reward(IOrder order) => Phrase.From(() => OnOneLine(order.GetRewardString(withoutDescription: false)));

    private static string OnOneLine(string text) => text.Replace("\n", "  ", StringComparison.Ordinal);
}
