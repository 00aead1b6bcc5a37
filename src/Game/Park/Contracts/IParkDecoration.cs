namespace Velmora.Game;

/// <summary>The looks of the park's fountain. Each has an id of "Decoration" and its number.</summary>
public interface IParkDecoration
{
    void EnableDecorationsWindow();

    bool IsDecorationPurchased(string id);

    /// <summary>Grants it and shows it at once; the shop takes the money.</summary>
    void PurchaseDecoration(string id);
}
