/*
 * Shows one module with its set and passes clicks on its buttons to callbacks. SetItem stores the
 * module in CurrentItem and redraws head, set and buttons; the callbacks are handed whatever
 * CurrentItem is at the time of the click. The window changes neither module nor office, so
 * SetItem has to be called again once a callback has changed them.
 */
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>The card of one module over the inventory: the room stays in sight while it is put in or taken out.</summary>
[Window]
public sealed partial class PlayerOfficeModuleItemWindow : PanelBase
{
    private ModuleHead _head = null!;
    private PlayerOfficeItemView[] _setContent = [];
    private PlayerOfficeItemView _petView = null!;
    private Image _petArrow = null!;
    private Button _equipButton = null!, _unequipButton = null!, _upgradeButton = null!;

    public PlayerOfficeModuleItemWindow() => (ReplaceOthers, UseDarkBackground) = (false, false);

    /// <summary>The one that it showed last.</summary>
    public PlayerOfficeModuleItem CurrentItem { get; private set; } = null!;

    public UiRect EquipButtonRect => _equipButton.Rect;

    public UiRect UpgradeButtonRect => _upgradeButton.Rect;

    public override void Initialize()
    {
        ViewHolder.AddView(this, 0);
        _upgradeButton.SayWhyGrey(static () => "top.upgrade.office");
    }

    /// <summary>For both putting it in and taking it out.</summary>
    public void SetEquipButtonCallback(Action<PlayerOfficeModuleItem> callback)
    {
        // CurrentItem is read on each click, so one registration serves later modules too. A
        // second call would add a callback, not replace the first.
        _equipButton.Clicked.Add(() => callback(CurrentItem));
        _unequipButton.Clicked.Add(() => callback(CurrentItem));
    }

    public void SetUpgradeButtonCallback(Action<PlayerOfficeModuleItem> callback) => _upgradeButton.Clicked.Add(() => callback(CurrentItem));

    /// <summary>
    /// Raises the listeners of the equip button; SetEquipButtonCallback gives the unequip button
    /// the same ones, so this serves to take a module out as well.
    /// </summary>
    public void CallEquipButton() => _equipButton.Clicked.Raise();

    public void CallUpgradeButton() => _upgradeButton.Clicked.Raise();

    public void SetItem(PlayerOfficeModuleItem module, OfficeCollection office)
    {
        CurrentItem = module;
        // The head gets the next level along with the module, also when the module is at its
        // maximum.
        _head.Show(module, module.Level + 1);
        ShowSet(module, office);
        _equipButton.Object.SetActive(!module.IsEquipped);
        _unequipButton.Object.SetActive(module.IsEquipped);
        _upgradeButton.Interactable = !module.IsMaximumLevel;
    }

    /// <summary>A set with a pet has colour where it is equipped, any other where it is held.</summary>
    private void ShowSet(PlayerOfficeModuleItem module, OfficeCollection office)
    {
        var pet = office.Pets.FirstOrDefault(pet => pet.SetID == module.SetName);
        // Ids are the set name plus the slot: "Dj" and Logo give "DjLogo". With a pet, that module
        // must stand in its slot; without one, it is enough that the office holds it.
        bool IsMet(PlayerOfficeItemSlotType slot) =>
            pet is null ? office.Holds(module.SetName + slot) : office.EquippedIn(slot)?.ID == module.SetName + slot;

        foreach (var slot in OfficeSlots.All)
        {
            var view = _setContent[slot.Index()];
            // A set without a piece for this slot gets an empty filler, so that the other pieces
            // keep their places.
            if (office.Data.ModuleData.TryGetValue(module.SetName + slot) is not { } member) view.Show(OfficeCell.Filler);
            else view.Show(CellOf(member.ItemID, IsMet(slot)) with { Hint = member.Title() });
        }

        _petArrow.Object.SetActive(pet is not null);
        _petView.Object.SetActive(pet is not null);
        // The pet has colour only when the set's own piece is equipped in every slot; one missing
        // piece turns it grey.
        if (pet is not null) _petView.Show(CellOf(pet.ID, OfficeSlots.All.All(IsMet)) with { Hint = pet.Title() });

        // Pieces and pet take the rarity of the module on show, not one of their own.
        OfficeCell CellOf(string id, bool isMet) => isMet ? new(OfficeWords.IconOf(id), module.Rarity) : OfficeCell.Missing(OfficeWords.IconOf(id));
    }
}
