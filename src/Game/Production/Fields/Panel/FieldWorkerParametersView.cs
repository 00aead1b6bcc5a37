using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Pickers or waterers: what one more costs, or what it costs to teach them all.</summary>
public sealed partial class FieldWorkerParametersView : Component
{
    private ListRow _row = null!;
    private Sign _levelText = null!;
    private Image _boughtIcon = null!;

    public AutoTapSoftMoneyButton BuyButton { get; private set; } = null!;

    public bool IsBuyable => BuyButton.Object.ActiveSelf && BuyButton.CanPress;

    /// <param name="picture">Of the worker.</param>
    public void Show(string picture, string name, string info, string level)
    {
        _row.Show(picture, name, info);
        _levelText.Text = level;
    }

    /// <param name="macroLevel">See <see cref="AutoTapSoftMoneyButton.MacroLevel"/>.</param>
    public void SetPrice(double price, int macroLevel)
    {
        BuyButton.MacroLevel = macroLevel;
        BuyButton.SetPrice(price);
    }

    /// <summary>There is nobody to teach yet.</summary>
    public void SetAvailable(bool value)
    {
        BuyButton.Interactable = value;
        _row.Recolour(value ? Tint.White : Tint.Grey);
    }

    /// <summary>There is no more to buy here.</summary>
    public void SetBought(bool value)
    {
        BuyButton.Object.SetActive(!value);
        _boughtIcon.Object.SetActive(value);
    }
}
