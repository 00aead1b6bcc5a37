using Velmora.Engine;
using Velmora.Game;

namespace Velmora.Gallery;

/// <summary>The fields' window of a player who has two fields, or who begins.</summary>
internal static class FieldsPanelSample
{
    private static readonly TreeParametersData[] Trees =
    [
        .. ((string[])["Base_Tree", "Common_Tree", "Common_Tree_1", "Rare_Tree_1", "Rare_Tree_2", "Rare_Tree_3", "Rare_Tree_4", "Epic_Tree_1", "Epic_Tree_2", "Epic_Tree_3"])
            .Select(static id => new TreeParametersData { TreeID = id, IconId = id }),
    ];

    public static void Fill(BerryGenerationPanelView panel, string state)
    {
        SoftMoneyButton.OnSoftCurrencyChanged(9e4);
        bool begins = state == "nobody";
        panel.Initialize(Nothing, Nothing, Nothing, Nothing, Nothing, Nothing, _ => panel.SetFieldCurrentTree("Common_Tree"), Nothing);
        panel.ShowPickersCount(begins ? 0 : 6, 15, 4, atMaximum: false);
        panel.ShowWateringCount(begins ? 0 : 15, 15, 9, atMaximum: !begins);
        panel.SetButtonPrices(6480, 2500, 1.5e7, 205, 9.4e5, pickersAtMaximum: false, waterersAtMaximum: !begins);
        panel.SetWorkersInfo(708, 48.6f, 265, 4, 9);
        for (int i = 0; i < 2; i++) panel.SetFieldInfo(i, 31 - i * 12, 42, 8 + i * 5, 540 - i * 40);
        panel.UpdateFieldTreeNames(Trees[0], Trees[1]);
        panel.UpdateFieldButtonsStates(2, sellsMore: true);
        foreach (var (i, tree) in Trees.Index()) panel.RefreshBushUIView(new(tree, i < 5 ? BushUIViewState.Available : i < 8 ? BushUIViewState.Unavailable : BushUIViewState.Hidden, "tooltip2.field"));
        for (int i = Trees.Length; i < 16; i++) panel.CreateStub(new(null, BushUIViewState.Hidden, "tooltip.field"));
        panel.SortTrees();
        panel.SetTreesSelectionTooltip(LocalizationController.Localize("global.tooltip.field", 500, 52, 540, 60, 540, 52)!);
        if (state is "fields" or "tree choice") panel.Object.GetBelow<ActivateFieldsTabButton>()!.Get<Button>()!.OnClick(default);
        if (state is "trees") panel.Object.GetBelow<ActivateTreeTabButton>()!.Get<Button>()!.OnClick(default);
        if (state is "tree choice") panel.Object.GetAllBelow<BuyBerryFieldView>()[1].ChooseBushMenuButton.OnClick(default);
    }

    private static void Nothing() { }
}
