using Velmora.Engine;

namespace Velmora.Game;

public sealed partial class WorkshopConstructionWindow : ILayout
{
    public void Build(Area area)
    {
        var content = area.Sheet("head.workshop").Content;
        var stage = content.SideStage(Backdrop.Blue, height: 270);
        stage.Hero("workshop/hall");
        stage.Label("promise.workshop", TextSize.Heading, TextAlign.Left).Wrap = true;
        var body = content.Body();
        _stage1Panel = body.Add<WorkshopStagePanel>().Named("stage 1");
        _stage2Panel = body.Add<WorkshopStagePanel>().Named("stage 2");
        _prospects = body.Well().AsColumn(Gap.Small, new Padding(Gap.Medium)).FitHeight();
        AddProspect("currency/medal", "use.medals.hud");
        AddProspect("reward/blueprint", "use.plans.workshop");
        AddProspect("menu/park", "use.posts.workshop");
    }

    private void AddProspect(string icon, Phrase use)
    {
        var line = _prospects.Row(Gap.Medium);
        line.Icon(icon, 72);
        line.Description(use, TextSize.Body).Fill();
    }
}
