/*
 * Builds the pet dialog: a stage with picture and padlock, and a body with rarity, description,
 * slot views and button. Activate shows either the slot views or the button.
 */
using Velmora.Engine;

namespace Velmora.Game;

public sealed partial class PlayerOfficePetItemPopup : ILayout
{
    private const float CellSize = 124;

    public void Build(Area area)
    {
        _frame = area.Dialog(default);
        _stage = _frame.Content.Stage(Backdrop.Blue);
        _petView = _stage.Hero("reward/pet");
        _padlock = _petView.Padlock();

        var body = _frame.Content.Body();
        _rarityText = ModuleHead.AddRarity(body.Centred());
        _descriptionText = body.Message();
        _requirements = body.Centred();
        // The views are children of _requirements, so hiding that area hides them all at once.
        _requiredItemViews = [.. OfficeSlots.All.Select(_ => PlayerOfficeItemView.Build(_requirements, CellSize))];
        _letInButton = body.Button("letin.pet.office", Tint.Yellow, size: ButtonSize.Main).Named("let in");
    }
}
