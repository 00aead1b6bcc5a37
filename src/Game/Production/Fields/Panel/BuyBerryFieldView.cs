/*
 * Shows one field in one of three conditions: bought, for sale or locked. Each of the three Show
 * methods passes its own end part, tint and text to the private Show, while the setters fill in
 * header, info and tree independently of the condition.
 */
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>A field: how its trees grow, which they are, or what it costs.</summary>
public sealed partial class BuyBerryFieldView : Component
{
    private ListRow _row = null!;
    private Area _tree = null!;
    private TextLabel _currentTreeText = null!;
    private Image _lockedButton = null!;
    private string _info = "";

    public SoftMoneyButton BuyButton { get; private set; } = null!;

    public Button ChooseBushMenuButton { get; private set; } = null!;

    public bool IsBuyable => BuyButton.Object.ActiveSelf && BuyButton.CanPress;

    public void SetHeader(string text) => _row.Name.Text = text;

    /// <summary>
    /// The text is also kept in _info, because ShowLocked puts its reason in the same label;
    /// ShowBought and ShowForSale bring the info back from there.
    /// </summary>
    public void SetInfo(string info) => _row.Description.Text = _info = info;

    public void SetTree(TreeParametersData tree) => (_row.Icon.Sprite, _currentTreeText.Text) =
        (Get<Area>()!.Theme.Sprite(BerryGenerationTreesTab.IconOf(tree)), LocalizationController.Localize($"name.{tree.TreeID}")!);

    public void ShowBought() => Show(_tree, Tint.White, _info);

    public void ShowForSale() => Show(BuyButton, Tint.Yellow, _info);

    /// <param name="reason">What has to be bought before, if anything.</param>
    public void ShowLocked(string reason) => Show(_lockedButton, Tint.Grey, reason);

    private void Show(Component end, Tint tint, string text)
    {
        // Exactly one of the three parts stays active. IsBuyable relies on this: it is false as
        // soon as the buy button is switched off.
        foreach (var part in (Component[])[_tree, BuyButton, _lockedButton]) part.Object.SetActive(part == end);
        _row.Recolour(tint);
        _row.Description.Text = text.Length > 0 ? text : LocalizationController.Localize("info.under.icon.field")!;
    }
}
