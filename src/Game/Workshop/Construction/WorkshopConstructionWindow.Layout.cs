/*
 * Builds the window's content: a picture with a promise at the side, then two stage panels and a
 * row of prospects in the body. Build must run before the window's other methods, which use the
 * panels and the row made here.
 */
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
        // Created before the cards, since AddProspect puts them into this row. Show hides the row
        // when the second panel appears.
        _prospects = body.EqualRow();
        AddProspect("currency/medal", "medals.statistics");
        AddProspect("reward/blueprint", "plans.tab.workshop");
        AddProspect("menu/park", "tradeposts.hud");
    }

    private void AddProspect(string icon, Phrase name)
    {
        var card = _prospects.CardColumn(gap: Gap.Tight);
        card.Centred().Icon(icon, 130);
        card.Heading(name, TextSize.Medium, TextAlign.Middle);
    }
}
