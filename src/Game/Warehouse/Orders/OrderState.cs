namespace Velmora.Game;

/// <summary>How far an order has come.</summary>
public enum OrderState
{
    Created,
    Accepted,
    Completed,
    RewardTaken,
    Cancelled,
    Expired,
}
