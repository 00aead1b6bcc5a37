using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Asks how many boxes the player wants: one or ten to buy, or one or all of those held.</summary>
[Window]
public sealed partial class PurchaseMultipleLootboxesPopup : PanelBase
{
    private const int Many = 10;

    private string _boxId = "";
    private int _held;

    public PurchaseMultipleLootboxesPopup() => ReplaceOthers = false;

    public override bool KeepsMoneyInSight => true;

    public override void Initialize() => ViewHolder.AddView(this, 0);

    /// <summary>Both are told the box and how many, when the popup has closed.</summary>
    public void SetCallbacks(Action<string, int> buy, Action<string, int> open)
    {
        _buyOneButton.onClick.Add(() => Choose(buy, 1));
        _buyTenButton.onClick.Add(() => Choose(buy, Many));
        _openOneButton.Clicked.Add(() => Choose(open, 1));
        _openTenButton.Clicked.Add(() => Choose(open, _held));
    }

    public void ShowToBuy(UnifiedLootboxData box, int price)
    {
        _buyOneButton.SetPrice(price);
        _buyTenButton.SetPrice(Many * price);
        Show(box, held: 0);
        InputFeed.Ignore(SecondThoughts.ReadingTime); // the price of ten may lie where that of one was
    }

    public void ShowToOpen(UnifiedLootboxData box, int held)
    {
        _openTenButton.Say("open.lootbox.more", held);
        Show(box, held);
    }

    private void Show(UnifiedLootboxData box, int held)
    {
        (_boxId, _held) = (box.Id, held);
        _title.Say(box.Name);
        _icon.Sprite = Sprites.Get(box.Icon);
        _description.Say(box.Description);
        _collectedAmount.Say(held > 0 ? Phrase.Of("current.lootboxes", held) : default);
        _buying.Object.SetActive(held == 0);
        _opening.Object.SetActive(held > 0);
        Activate();
    }

    private void Choose(Action<string, int> callback, int quantity)
    {
        CloseQuiet();
        callback(_boxId, quantity);
    }
}
