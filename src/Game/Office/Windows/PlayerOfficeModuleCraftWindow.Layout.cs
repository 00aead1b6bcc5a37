/*
 * Builds the crafting window from top to bottom: the head of the crafted module, the recipe with
 * its reagents, the inherited grid and the craft button. The views are made once and filled again
 * for each recipe.
 */
using Velmora.Engine;

namespace Velmora.Game;

public sealed partial class PlayerOfficeModuleCraftWindow : ILayout
{
    private const int MostReagents = 3;
    private const float ReagentSize = 172;

    public void Build(Area area)
    {
        var content = area.FullWindow("tab.craft.office").Content;

        var top = content.Column(Gap.Medium, new Padding(Gap.Large, Gap.Large, Gap.Wide, 0));
        _head = top.CardColumn().Add<ModuleHead>();

        var takes = top.Well().AsRow(Gap.Large, new Padding(Gap.Large), TextAlign.Middle).FitHeight();
        _recipeView = PlayerOfficeItemView.Build(takes, ReagentSize);
        takes.Heading(Phrase.Plain("+"), TextSize.Huge);
        // Refresh hides the views that a recipe does not need. Its Zip stops at the shorter side,
        // so a recipe with more than three reagents needs a higher MostReagents.
        _reagentViews = [.. Enumerable.Range(0, MostReagents).Select(_ => PlayerOfficeItemView.Build(takes, ReagentSize))];
        top.Description("hint.craft.office", TextSize.Medium, TextAlign.Middle);

        AddGrid(content);
        _craftButton = content.Centred().Sized(height: 184).Button("craft.office", size: ButtonSize.Large).Sized(560).Named("craft");
    }
}
