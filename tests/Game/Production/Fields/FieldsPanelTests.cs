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
    public void What_was_clicked_and_not_planted_is_forgotten()
    {
        var field = Farming.Running.Fields[0];
        var labels = panel.Object.GetAllBelow<TextLabel>(inactiveToo: true);
        var (plant, cards) = (labels.Single(static label => label.Text == "Plant"), panel.Object.GetAllBelow<BushUIView>(inactiveToo: true));

        foreach (var clicked in cards[1..3])
        {
            OpenChoice();
            host.Click(clicked);
            panel.Close();
            host.Pass(1);
            OpenChoice();
            host.Click(plant);
            Assert.Equal(("Base_Tree", false), (field.CurrentTreeParameters.TreeID, plant.Running));
        }

        OpenChoice();
        host.Click(cards[1]);
        host.Click(plant);
        Assert.Equal("Common_Tree", field.CurrentTreeParameters.TreeID);

        void OpenChoice()
        {
            panel.Activate(BerryGenerationTabType.Fields);
            host.Pass(1);
            panel.RefreshBushUIView(new(new() { TreeID = "Common_Tree" }, BushUIViewState.Available));
            host.Click(Fields[0].ChooseBushMenuButton);
            host.Pass(1);
        }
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
