namespace Velmora.Game;

/// <summary>Decorates the park.</summary>
public interface IParkDecoration
{
    void EnableDecorationsWindow();

    bool IsDecorationPurchased(string id);

    void PurchaseDecoration(string id);
}
