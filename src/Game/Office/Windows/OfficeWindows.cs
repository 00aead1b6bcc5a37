/*
 * Wires the office's windows to each other and to the collection. The constructor fetches the
 * views, subscribes to their events and to those of the collection, and does a first Refresh. Taps
 * then flow from the inventory to the window that suits the item, changes go to the collection,
 * and its Changed event leads back to Refresh, which redraws what is open. All the windows share
 * one listing, so sorting and filters chosen in one place apply wherever it is shown.
 */
namespace Velmora.Game;

/// <summary>Leads from one window of the office to the next, and keeps them and the HUD's sticker up to date.</summary>
internal sealed class OfficeWindows
{
    /// <summary>
    /// This and the other views are looked up as the object is created, so they must be registered
    /// with ViewHolder by then.
    /// </summary>
    private readonly PlayerOfficeInventoryWindow _inventory = ViewHolder.GetView<PlayerOfficeInventoryWindow>()!;
    private readonly PlayerOfficeInventoryFilterPopup _filterPopup = ViewHolder.GetView<PlayerOfficeInventoryFilterPopup>()!;
    private readonly PlayerOfficeModuleItemWindow _moduleWindow = ViewHolder.GetView<PlayerOfficeModuleItemWindow>()!;
    private readonly PlayerOfficeModuleUpgradeWindow _upgradeWindow = ViewHolder.GetView<PlayerOfficeModuleUpgradeWindow>()!;
    private readonly PlayerOfficeModuleCraftWindow _craftWindow = ViewHolder.GetView<PlayerOfficeModuleCraftWindow>()!;
    private readonly PlayerOfficePetItemPopup _petPopup = ViewHolder.GetView<PlayerOfficePetItemPopup>()!;
    private readonly OfficeCollection _office;
    private readonly InventoryListing _listing;
    private readonly OfficeCamera _camera;
    private readonly ActivatePlayerOfficeInventory _hudButton;

    public OfficeWindows(OfficeCollection office, ICamera camera, ActivatePlayerOfficeInventory hudButton)
    {
        _office = office;
        _listing = new(office);
        _camera = new(camera, ViewHolder.GetView<PlayerOfficeView>());
        _hudButton = hudButton;

        _inventory.TabSelected.Add(_ => SwitchTab());
        _inventory.ItemTapped.Add(OpenItem);
        _inventory.SlotTapped.Add(OpenModule);
        _inventory.SortingOrderSelected.Add(Sort);
        _inventory.AddFilterButtonCallback(() => _filterPopup.Activate(_listing));
        // The module window is closed along with the inventory.
        _inventory.SetOnCloseCalledCallBack(_moduleWindow.CloseQuiet);
        _inventory.SetOnOpenCallBack(Enter);
        _inventory.SetOnCloseCallBack(Leave);
        _inventory.Rehearse(() => _inventory.Show(_listing));
        _filterPopup.Applied.Add(Refresh);
        _moduleWindow.SetEquipButtonCallback(ToggleEquipped);
        // A fresh choice is made for each opening, so nothing picked for an earlier module carries
        // over.
        _moduleWindow.SetUpgradeButtonCallback(module => _upgradeWindow.Activate(new UpgradeChoice(office, module)));
        _petPopup.LetIn.Add(LetIn);

        // The subscriptions are not undone here, so the collection keeps this object alive for as
        // long as it lives itself.
        office.Changed += Refresh;
        office.Upgraded += static _ => AudioController.CallTrigger(AudioController.OfficeModuleUpgradeTrigger);
        office.Crafted += static module => ViewHolder.GetView<RewardEffectContainer>()?.EnableRewardEffect(1, OfficeRewards.Prefix + module.ID);
        // Sets the HUD's sticker at the start, before anything has changed.
        Refresh();
    }

    private bool IsOpen => _inventory.Activated;

    /// <summary>Always with all modules, in the usual order.</summary>
    public void OpenInventory()
    {
        // Order, filters and tab are reset before the window is activated, so it opens on the
        // reset list.
        _listing.SortingOrder = PlayerOfficeInventorySortingOrder.Default;
        _listing.ClearFilters();
        _inventory.CurrentTab = PlayerOfficeInventoryWindowTab.Modules;
        _inventory.Activate();
    }

    public void OpenModule(PlayerOfficeModuleItem module)
    {
        // The item is set first, so the window never opens on the previous one.
        _moduleWindow.SetItem(module, _office);
        _moduleWindow.Activate();
    }

    public void Introduce(PlayerOfficePetItem pet) => _petPopup.Activate(pet, _office);

    public void PickMaterial(int mappingIndex)
    {
        // Does nothing when no view has this index or when the view found holds no item.
        if (_upgradeWindow.ItemViews.FirstOrDefault(view => view.MappingIndex == mappingIndex)?.Item is { } material) _upgradeWindow.Pick(material);
    }

    private void SwitchTab()
    {
        // The open module belongs to the tab being left. Closing it first also spares Refresh from
        // updating it.
        _moduleWindow.CloseQuiet();
        Refresh();
    }

    private void Sort(PlayerOfficeInventorySortingOrder order)
    {
        _listing.SortingOrder = order;
        Refresh();
    }

    private void OpenItem(IOfficeItem item)
    {
        // The kind of item picks the window: modules and recipes open theirs, pets are handled by
        // TapPet, and anything else is ignored.
        if (item is PlayerOfficeModuleItem module) OpenModule(module);
        else if (item is PlayerOfficeRecipeItem recipe) _craftWindow.Activate(new CraftChoice(_office, recipe));
        else if (item is PlayerOfficePetItem pet) TapPet(pet);
    }

    private void TapPet(PlayerOfficePetItem pet)
    {
        // Tapping the pet that is already equipped passes null, which leaves none equipped; a
        // locked pet opens its popup instead.
        if (pet.IsUnlocked) _office.EquipPet(pet.IsEquipped ? null : pet);
        else _petPopup.Activate(pet, _office);
    }

    /// <summary>The player sees it on its carpet.</summary>
    private void LetIn(PlayerOfficePetItem pet)
    {
        _office.EquipPet(pet);
        // An inventory that is already open is left alone, since OpenInventory would reset its tab
        // and filters.
        if (!IsOpen) OpenInventory();
    }

    private void ToggleEquipped(PlayerOfficeModuleItem module)
    {
        if (module.IsEquipped) _office.UnEquipItem(module);
        else _office.EquipItem(module);
        // IsEquipped is read again after the change, so the sound belongs to fitting a module and
        // not to taking it off.
        if (module.IsEquipped) AudioController.CallTrigger(AudioController.OfficeModuleFitTrigger);
    }

    private void Enter()
    {
        _camera.Enter();
        Refresh();
    }

    private void Leave()
    {
        // What was new counts as seen once the inventory closes, not while the player is still
        // looking.
        _office.ResetIsNew();
        _camera.Leave();
    }

    private void Refresh()
    {
        // The sticker is updated even when all windows are closed; it shows if at least one of the
        // three tabs calls for attention. The windows below are redrawn only while open.
        _hudButton.ShowSticker(Enum.GetValues<PlayerOfficeInventoryWindowTab>().Any(_listing.CallsForAttention));
        if (_inventory.Activated) _inventory.Show(_listing);
        if (_moduleWindow.Activated) _moduleWindow.SetItem(_moduleWindow.CurrentItem, _office);
        if (_upgradeWindow.Activated) _upgradeWindow.Refresh();
    }
}
