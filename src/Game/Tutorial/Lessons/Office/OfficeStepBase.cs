using Velmora.Engine;

namespace Velmora.Game;

/// <summary>A lesson that leads into the office.</summary>
internal abstract class OfficeStepBase : StepBase
{
    [Inject] private ActivatePlayerOfficeInventory _button = null!;

    [Inject] protected IPlayerOfficeInventory Office { get; private set; } = null!;

    [Inject] protected PlayerOfficeInventoryWindow Inventory { get; private set; } = null!;

    [Inject] protected PlayerOfficeModuleItemWindow ModuleWindow { get; private set; } = null!;

    protected ICommand OpenOffice() => OpenWith(_button, Inventory, () => Office.ActivateInventoryWindow(force: true));

    /// <summary>The player opens the office, and there the card of a module. Both stay open as long as the lesson lasts.</summary>
    protected IEnumerable<ICommand> OpenModule(string id) =>
    [
        OpenOffice(),
        Lock(Inventory),
        .. ScrollTo(id, Inventory),
        ClickOn(() => CellOf(id, Inventory)?.Rect),
        Do(() =>
        {
            if (CellOf(id, Inventory)?.Item is PlayerOfficeModuleItem module) Office.OpenModuleItemWindow(module);
        }),
        Lock(ModuleWindow),
    ];

    protected IEnumerable<ICommand> ScrollTo(string id, PlayerOfficeInventoryScrollWindow window) =>
    [
        Do(() =>
        {
            if (CellOf(id, window) is { } cell) window.SmoothScrollTo(cell.Rect);
        }),
        WaitUntil(() => !window.IsScrolling),
    ];

    /// <summary>Of several copies, that which came last.</summary>
    protected PlayerOfficeItemView? CellOf(string id, PlayerOfficeInventoryScrollWindow window) =>
        window.ItemViews.FirstOrDefault(cell => cell.Item == Office.GetItemById(id));

    /// <summary>A click on a button of the module's card, if there was a module to open.</summary>
    protected IEnumerable<ICommand> PressOnCard(Func<UiRect> button, Action press) =>
    [
        ClickOn(button),
        Do(() =>
        {
            if (ModuleWindow.Activated) press();
        }),
    ];
}
