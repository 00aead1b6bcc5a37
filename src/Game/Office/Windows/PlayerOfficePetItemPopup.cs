/*
 * Presents one pet in either of two states, chosen by IsUnlocked. An unlocked pet appears in
 * colour with a button that closes the popup and raises LetIn; a locked one appears grey under a
 * padlock, with its condition and one cell for each slot. Activate sets every part for both
 * states, because the same popup is used again for other pets.
 */
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Introduces a pet that has just come, or tells what one that has not waits for in each slot.</summary>
[Window]
public sealed partial class PlayerOfficePetItemPopup : PanelBase
{
    private WindowFrame _frame = null!;
    private StageBand _stage = null!;
    private Image _petView = null!, _padlock = null!;
    private Sign _rarityText = null!;
    private TextLabel _descriptionText = null!;
    private Area _requirements = null!;
    private PlayerOfficeItemView[] _requiredItemViews = [];
    private Button _letInButton = null!;
    private PlayerOfficePetItem _pet = null!;

    public PlayerOfficePetItemPopup() => ReplaceOthers = false;

    /// <summary>Hears of a pet that the player lets into the office.</summary>
    public Listeners<PlayerOfficePetItem> LetIn { get; } = new();

    public override void Initialize()
    {
        ViewHolder.AddView(this, 0);
        _letInButton.Clicked.Add(() =>
        {
            // Closes first, so that listeners which open something else do not find this popup
            // still in the way.
            Close();
            LetIn.Raise(_pet);
        });
    }

    public void Activate(PlayerOfficePetItem pet, OfficeCollection office)
    {
        _pet = pet;
        _frame.Title.Say(pet.Title());
        _stage.Backdrop = StageBand.Behind(pet.Rarity.Look());
        _petView.Sprite = _frame.Content.Theme.Sprite(OfficeWords.IconOf(pet.ID));
        _petView.SetGrayscale(!pet.IsUnlocked);
        _padlock.Object.SetActive(!pet.IsUnlocked);
        _requirements.Object.SetActive(!pet.IsUnlocked);
        _letInButton.Object.SetActive(pet.IsUnlocked);
        ModuleHead.ShowRarity(_rarityText, pet.Rarity);
        _descriptionText.Say(pet.IsUnlocked ? Phrase.Of("came.pet.office", pet.Title()) : pet.Condition());

        // A pet asks either for certain modules, which need only be held, or for equipped modules
        // of its own rarity. The views are filled for an unlocked pet too, but stay hidden with
        // _requirements.
        foreach (var slot in OfficeSlots.All)
            if (pet.IsUnlockedByCollecting) ShowModule(slot, pet.GetConditionItemData(slot), office);
            else ShowRarity(slot, pet.Rarity, office.EquippedIn(slot));
        Activate();
    }

    /// <summary>
    /// The cell stays grey even when the module is held; the tick alone tells that. A slot for
    /// which the pet names no module shows the plain slot icon.
    /// </summary>
    private void ShowModule(PlayerOfficeItemSlotType slot, PlayerOfficeModuleData? required, OfficeCollection office) =>
        _requiredItemViews[slot.Index()].Show(required is null ? OfficeCell.Missing(slot.Icon())
            : OfficeCell.Of(required) with { IsGrey = true, IsSelected = office.Holds(required.ItemID), Hint = required.Title() });

    private void ShowRarity(PlayerOfficeItemSlotType slot, PlayerOfficeItemRarity required, PlayerOfficeModuleItem? equipped)
    {
        // The rarity must match exactly: if Excellent is required, an equipped Common module
        // leaves the slot icon in an Excellent frame. An empty slot compares as null and never
        // matches.
        var cell = equipped?.Rarity == required ? OfficeCell.Of(equipped.ModuleData) with { IsSelected = true } : new(slot.Icon(), required);
        // The hint depends on whether the slot is empty, not on whether the rarity fits.
        string hint = equipped is null ? "tooltip.condition.pet2" : "tooltip.condition.pet3";
        _requiredItemViews[slot.Index()].Show(cell with { Hint = Phrase.Of(hint, required.Title()) });
    }
}
