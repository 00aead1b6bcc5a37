namespace Velmora.Game;

/// <summary>Asks for a number of pieces of one kind, and mostly pays for them.</summary>
public interface IOrder
{
    OrderState State { get; set; }

    OrderType Type { get; }

    ProductType ProductType { get; }

    int ProductCount { get; }

    /// <summary>How many products have been delivered.</summary>
    int CollectedProduct { get; }

    /// <summary>Counts one delivered piece; the last one completes the order.</summary>
    void CollectItem();

    void CancelOrder();

    OrderSnapshot GetSnapshot();

    /// <summary>What it pays, as rich text in the player's language.</summary>
    string GetRewardString(bool withoutDescription);

    /// <summary>What it pays without words: pictures and amounts, one to a line.</summary>
    string GetRewardStringForNewOrdersBlock();
}

/// <summary>An order that pays.</summary>
public interface IManagerOrder : IOrder
{
    double Reward { get; }
}

/// <summary>An order that pays money and coins for managers.</summary>
public interface ISalesOrder : IManagerOrder
{
    bool IsGoodDeal { get; }

    int ManagerPointReward { get; }
}
