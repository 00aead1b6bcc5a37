namespace Velmora.Game;

/// <summary>Marks the warehouse's window.</summary>
public interface IWarehouseWindow : IEnableWindow
{
    /// <summary>How the delivery to the workshop stands.</summary>
    Phrase NewsOfDelivery { get; }

    /// <summary>Opens it where that delivery is to be seen.</summary>
    void OpenAtDelivery();
}
