using Velmora.Engine;

namespace Velmora.Game;

/// <summary>A fleet: its level and abilities, and what one more vehicle or a better one costs.</summary>
public sealed partial class TransportParametersView : Component
{
    private ListRow _row = null!;
    private Sign _levelText = null!;

    public Button BuyButton { get; private set; } = null!;

    public void SetParameters(TransportItem item)
    {
        _row.Show(item.Icon, item.Name, item.Parameters);
        _row.Recolour(item.IsAdvised ? Tint.Yellow : Tint.White);
        _levelText.Text = item.Level;
        (BuyButton.Get<ButtonLook>()!.Label.Text, BuyButton.Interactable) = (item.Price, item.IsAffordable);
        SetActiveButton(item.Price.Length > 0);
    }

    public void SetActiveButton(bool value) => BuyButton.Object.SetActive(value);
}
