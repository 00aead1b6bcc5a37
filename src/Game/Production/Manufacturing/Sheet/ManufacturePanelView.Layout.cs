using Velmora.Engine;

namespace Velmora.Game;

public sealed partial class ManufacturePanelView : ILayout
{
    public void Build(Area area)
    {
        _frame = area.Sheet(default);
        BuildStage(_frame.Content.SideStage(Backdrop.Blue, 232));
        BuildOffer(_buyBuildingPlate = _frame.Content.Body(Gap.Wide, Gap.Wide).Hidden());
        BuildUpgrades(_mainBuildingPlate = _frame.Content.Body(Gap.Large - 2, Gap.Large - 2));
    }

    private void BuildStage(StageBand stage)
    {
        _buildingIcon = stage.Hero(MachineTexts.IconOf(ManufacturingType.Oven));
        var income = stage.Words.Row().Sized(height: 104).Named("income");
        _coin = income.RaisedIcon("currency/soft", 96);
        _incomeText = stage.Label(size: TextSize.Huge, align: TextAlign.Left, within: income);
        stage.Label("income.builds", TextSize.Heading, TextAlign.Left, income).Sized(height: 84).Fill().Height = TextHeight.Bottom;

        var facts = stage.Words.Row(align: TextAlign.Left).Sized(height: 84);
        _productionSpeed = facts.TimerTag();
        _recipe = facts.Plate("well/flat").AsRow(Gap.Tight, new Padding(Gap.Small, Gap.Small, 0, 0), TextAlign.Middle).Sized(height: 64).Fill();
        _takesIcon = _recipe.Icon("produce/capsule", 56);
        _recipe.Icon("sign/next", 28);
        _makesIcon = _recipe.Icon("produce/panel", 56);
        _descriptionText = _recipe.Heading(size: TextSize.Body, align: TextAlign.Middle).Fill();

        _holdupButton = facts.PlateButton("card/yellow.small", out var holdup).Sized(height: 84).Fill().Named("remedy").Hidden();
        holdup.AsRow(Gap.Tight, new Padding(Gap.Tight, Gap.Tight, 0, Gap.Tight), TextAlign.Middle);
        _stepIcon = holdup.Icon("people/worker.orange", 60);
        _holdupText = holdup.Heading(size: TextSize.Body, align: TextAlign.Left).Fill();
        holdup.Icon("sign/next", 36);
    }

    private void BuildOffer(Area body)
    {
        var card = body.CardColumn(gap: Gap.Medium);
        var recipe = card.Centred();
        _offerTakesIcon = recipe.RaisedIcon("produce/capsule", 170);
        recipe.Icon("sign/next", 52);
        _offerIcon = recipe.RaisedIcon(MachineTexts.IconOf(ManufacturingType.Oven), 320);
        recipe.Icon("sign/next", 52);
        _offerMakesIcon = recipe.RaisedIcon("produce/panel", 170);
        _buyPlateDescriptionText = card.Message(size: TextSize.Large);
        body.Spacer();
        BuyButton = body.Centred().Upgrade<SoftMoneyButton>("build.builds", 620, large: true).Named("build");
    }

    private void BuildUpgrades(Area body)
    {
        _levelCard = body.Add<UpgradeCard>().Named("pay");
        _levelCard.Dress("currency/income", "upgrade.builds", Tint.Yellow, Tint.Green, "goal.pay.builds");
        UpgradeButton.Named("upgrade");
        _speedCard = body.Add<UpgradeCard>().Named("speed");
        _speedCard.Dress("booster/speed", "optimize.builds", Tint.White, Tint.Blue, "goal.speed.builds");
        UpgradeOptimizationButton.Named("speed up");

        const float Height = 260;
        var helpers = body.Row(Gap.Medium);
        var managers = helpers.Card().Sized(372, Height).AsRow(Gap.Medium, align: TextAlign.Middle);
        _mainManagerPanel = managers.Add<ManagerSlot>().Named("manager");
        _vipManagerPanel = managers.Add<ManagerSlot>().Named("club manager");

        ModsButton = helpers.PlateButton("banner/violet.small", out _modsPanel).Sized(height: Height).Fill().Named("bonus");
        _modsPanel.AsColumn(Gap.Tight, new Padding(Gap.Small, Gap.Small, 0, Gap.Small));
        var total = _modsPanel.Row(padding: new Padding(Gap.Small, Gap.Wide, 0, 0)).Sized(height: 92);
        total.Label("bonus.builds", TextSize.Large, TextAlign.Left).Fill();
        _modsSum = total.Text("stage/violet", default, 72);
        _modsSummary = _modsPanel.Add<ModsSummaryView>();
        _modsHint = _modsPanel.Plate("info").At(-12, -14, 56, 56, Corner.TopRight);
        _modsHint.Icon("sign/info", 0).Inset();
    }
}
