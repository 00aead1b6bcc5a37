using Velmora.Engine;

namespace Velmora.Game.Tests;

public sealed class FieldsPanelTests : IDisposable
{
    private readonly TestHost host = new(start: GameScenes.Register);
    private readonly BerryGenerationPanelView panel;

    public FieldsPanelTests()
    {
        host.Load(LoadCanvas.MainSceneName);
        host.StepUntil(() => EntryPoint.GameLoaded, within: 60);
        panel = ViewHolder.GetView<BerryGenerationPanelView>()!;
        SoftMoneyButton.OnSoftCurrencyChanged(1e6);
    }

    private BuyBerryFieldView[] Fields => panel.Object.GetAllBelow<BuyBerryFieldView>(inactiveToo: true);

    public void Dispose() => host.Dispose();

    [Fact]
    public void The_next_field_is_for_sale_and_the_others_wait()
    {
        panel.Activate(BerryGenerationTabType.Fields);
        Assert.Equal([false, true, false, false], Fields.Select(field => field.IsBuyable));
        Assert.Equal(2500, Fields[1].BuyButton.CurrentPrice);
        Assert.Contains(Texts(Fields[3]), text => text == LocalizationController.Localize("unavailable.field.field", 3));
    }

    [Fact]
    public void Nobody_can_be_taught_before_somebody_is_hired()
    {
        panel.Activate(BerryGenerationTabType.Workers);
        var cards = panel.Object.GetAllBelow<FieldWorkerParametersView>(inactiveToo: true);
        Assert.Equal([true, false, true, false], cards.Select(card => card.IsBuyable));
        Assert.Contains(Texts(cards[3]), text => text.EndsWith(" —", StringComparison.Ordinal));
    }

    [Fact]
    public void A_new_player_can_plant_the_first_tree_only_and_sees_places_for_sixteen()
    {
        var cards = panel.Object.GetAllBelow<BushUIView>(inactiveToo: true);
        Assert.Equal(16, cards.Length);
        Assert.Equal(["Base_Tree"], cards.Where(card => card.ViewState == BushUIViewState.Available).Select(card => card.ID));
        Assert.Equal(["Common_Tree"], cards.Where(card => card.ViewState == BushUIViewState.Unavailable).Select(card => card.ID));
    }

    [Fact]
    public void Trees_that_can_be_planted_come_first_behind_the_basic_ones()
    {
        void Change(string id, BushUIViewState state) => panel.RefreshBushUIView(new(new() { TreeID = id, IconId = id }, state));
        Change("Epic_Tree_2", BushUIViewState.Available);
        Change("Epic_Tree_1", BushUIViewState.Unavailable);
        Change("Rare_Tree_4", BushUIViewState.Unavailable);
        panel.SortTrees();
        Assert.Equal(["Base_Tree", "Common_Tree", "Common_Tree_1", "Epic_Tree_2", "Rare_Tree_4", "Epic_Tree_1"],
            panel.Object.GetAllBelow<BushUIView>(inactiveToo: true).Take(6).Select(card => card.ID));
    }

    private static IEnumerable<string> Texts(Component card) => card.Object.GetAllBelow<TextLabel>(inactiveToo: true).Select(label => label.Text);
}
