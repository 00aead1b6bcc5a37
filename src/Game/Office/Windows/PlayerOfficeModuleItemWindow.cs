using Velmora.Engine;

namespace Velmora.Game;

/// <summary>The card of one module over the inventory: the room stays in sight while it is put in or taken out.</summary>
[Window]
public sealed partial class PlayerOfficeModuleItemWindow : PanelBase
{
    private ScrollView _words = null!;
    private ModuleHead _head = null!;
    private SlotComparison _comparison = null!;

    /// <summary>What stands in the slot, or stood there before the module, also once that is taken out again: so nothing moves.</summary>
    private PlayerOfficeModuleItem? _former;

    private PlayerOfficeItemView[] _setContent = [];
    private PlayerOfficeItemView _petView = null!;
    private Area _set = null!;
    private Button _equipButton = null!, _unequipButton = null!, _upgradeButton = null!;

    public PlayerOfficeModuleItemWindow() => (ReplaceOthers, UseDarkBackground) = (false, false);

    /// <summary>The one that it showed last.</summary>
    public PlayerOfficeModuleItem CurrentItem { get; private set; } = null!;

    /// <summary>With its rim.</summary>
    public UiRect Card { get; private set; } = null!;

    public UiRect EquipButtonRect => _equipButton.Rect;

    public UiRect UpgradeButtonRect => _upgradeButton.Rect;

    public override void Initialize()
    {
        ViewHolder.AddView(this, 0);
        _equipButton.SayWhyGrey(static () => "equipped.office");
        _unequipButton.SayWhyGrey(static () => "unequipped.office");
        _upgradeButton.SayWhyGrey(static () => "top.upgrade.office");
    }

    /// <summary>For both putting it in and taking it out.</summary>
    public void SetEquipButtonCallback(Action<PlayerOfficeModuleItem> callback)
    {
        _equipButton.Clicked.Add(() => callback(CurrentItem));
        _unequipButton.Clicked.Add(() => callback(CurrentItem));
    }

    public void SetUpgradeButtonCallback(Action<PlayerOfficeModuleItem> callback) => _upgradeButton.Clicked.Add(() => callback(CurrentItem));

    public void CallEquipButton() => _equipButton.Clicked.Raise();

    public void CallUpgradeButton() => _upgradeButton.Clicked.Raise();

    public void SetItem(PlayerOfficeModuleItem module, OfficeCollection office)
    {
        var present = office.EquippedIn(module.SlotType);
        if (module != CurrentItem || !Activated || (present is not null && present != module)) _former = present;
        else if (_former is not null && !office.Modules.Contains(_former)) _former = null;
        if (module != CurrentItem) _words.Position = default;
        CurrentItem = module;
        _head.Show(module, office, Math.Min(module.Level + 1, module.MaximumLevel));
        _comparison.Show(module, _former);
        ShowSet(module, office);
        _equipButton.Interactable = !module.IsEquipped;
        _unequipButton.Interactable = module.IsEquipped;
        _upgradeButton.Interactable = !module.IsMaximumLevel;
        _upgradeButton.Look.Tint = new UpgradeChoice(office, module).Offered.Any() ? Tint.Green : Tint.Grey;
    }

    /// <summary>The set has colour where the player holds it: its pet comes for all six. One without a pet is nothing to complete.</summary>
    private void ShowSet(PlayerOfficeModuleItem module, OfficeCollection office)
    {
        var pet = office.Pets.FirstOrDefault(pet => pet.SetID == module.SetName);
        _set.Object.SetActive(pet is not null);
        if (pet is null) return;

        bool IsMet(PlayerOfficeItemSlotType slot) => office.Holds(module.SetName + slot);

        foreach (var slot in OfficeSlots.All)
        {
            var view = _setContent[slot.Index()];
            if (office.Data.ModuleData.TryGetValue(module.SetName + slot) is not { } member) view.Show(OfficeCell.Filler);
            else view.Show(CellOf(member.ItemID, IsMet(slot)) with { Hint = member.Title() });
        }

        _petView.Show(CellOf(pet.ID, OfficeSlots.All.All(IsMet)) with { Hint = HintOf(pet) });

        static Phrase HintOf(PlayerOfficePetItem pet) => pet.IsUnlocked ? pet.Title() : Phrase.Fact(pet.Title(), pet.Condition());

        OfficeCell CellOf(string id, bool isMet) => isMet ? new(OfficeWords.IconOf(id), module.Rarity) : OfficeCell.Missing(OfficeWords.IconOf(id));
    }
}
