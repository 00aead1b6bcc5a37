/*
 * Lets the player pick modules for one recipe and craft from them. Activate takes a CraftChoice,
 * which holds the recipe, the offered modules and the picks; the window keeps no picks of its own.
 * Each click in the grid toggles a module in that choice, and Refresh then redraws reagents,
 * button and grid from it. Activate must come before any of these, as _choice is null until then.
 */
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>One recipe: what it makes, what it takes, and the player's modules that could go into it.</summary>
[Window]
public sealed partial class PlayerOfficeModuleCraftWindow : PlayerOfficeInventoryScrollWindow
{
    /// <summary>Four rows fill the window.</summary>
    private const int LeastCells = 20;

    private ModuleHead _head = null!;
    private PlayerOfficeItemView _recipeView = null!;
    private PlayerOfficeItemView[] _reagentViews = [];
    private Button _craftButton = null!;
    private CraftChoice _choice = null!;

    public PlayerOfficeModuleCraftWindow() => ReplaceOthers = false;

    public override bool KeepsMoneyInSight => true;

    public override void Initialize()
    {
        ViewHolder.AddView(this, 0);
        SetInterstitialsTriggerActive(false);
        ItemTapped.Add(reagent =>
        {
            // The cast holds because the grid is filled from the offered modules alone, and empty
            // cells raise no tap.
            _choice.Toggle((PlayerOfficeModuleItem)reagent);
            Refresh();
        });
        _craftButton.Clicked.Add(() =>
        {
            // The window stays open with its picks when TryCraft returns false.
            if (_choice.TryCraft()) Close();
        });
        _craftButton.SayWhyGrey(static () => "hint.craft.office");
    }

    public void Activate(CraftChoice choice)
    {
        _choice = choice;
        // This item is made only for the head, from the data of the module that the recipe yields.
        _head.Show(new PlayerOfficeModuleItem(choice.Recipe.CraftedItemData, choice.Office.Data.ModuleUpgradeData));
        // The recipe itself counts as one needed and one present, so it shows "1/1" and a tick.
        _recipeView.Show(OfficeCell.Of(choice.Recipe) with { Plate = Count(1, 1), IsSelected = true });
        Refresh();
        ScrollToTop();
        Activate();
    }

    private static Phrase Count(int picked, int needed) => Phrase.Plain("{0}/{1}", picked, needed);

    private void Refresh()
    {
        var reagents = _choice.Recipe.RecipeData.Reagents;
        // Views left over from a recipe with more reagents are hidden here, as the loop below does
        // not reach them.
        foreach (var (i, view) in _reagentViews.Index()) view.Object.SetActive(i < reagents.Count);
        foreach (var (view, (id, needed)) in _reagentViews.Zip(reagents)) ShowReagent(view, id, needed);

        _craftButton.Interactable = _choice.IsReady;
        ShowCells([.. _choice.Offered.Select(module => OfficeCell.Of(module) with { IsSelected = _choice.IsPicked(module) })], LeastCells);
    }

    private void ShowReagent(PlayerOfficeItemView view, string id, int needed)
    {
        int picked = _choice.PickedOf(id);
        // An id without module data gets the icon of the Character slot in a common frame, and no
        // hint.
        var module = _choice.Office.Data.ModuleData.TryGetValue(id);
        var cell = module is null ? new(PlayerOfficeItemSlotType.Character.Icon(), PlayerOfficeItemRarity.Common) : OfficeCell.Of(module);
        // With 2 needed, 1 picked gives "1/2" and a mark; 2 picked give "2/2" and a tick.
        view.Show(cell with
        {
            Plate = Count(picked, needed), IsSelected = picked == needed, IsMarked = picked < needed, Hint = module?.Title() ?? default,
        });
    }
}
