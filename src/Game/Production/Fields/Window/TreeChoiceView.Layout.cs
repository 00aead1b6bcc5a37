/*
 * Lays out the chooser as a list of trees between a head and a foot. The grid starts empty and
 * gets its cards when trees are shown.
 */
using Velmora.Engine;

namespace Velmora.Game;

public sealed partial class TreeChoiceView : ILayout
{
    private const int Columns = 3;

    private const float Head = 124, Foot = 250;

    public void Build(Area area)
    {
        var card = area.Card().Inset();
        card.Get<Image>()!.TakesHits = true;
        // The insets match the heights kept for head and foot, 124 and 250, so neither covers the
        // trees; change them together.
        _list = card.Box("trees").Inset(0, Head, 0, Foot).List(0, new Padding(Gap.Small));
        _grid = _list.Grid(Columns, BushUIView.Width, BushUIView.Height, Gap.Medium);

        var foot = card.Column(Gap.Small).Across(Gap.Large, Gap.Wide, Gap.Large, from: Corner.Bottom);
        _explanation = foot.Heading(size: TextSize.Body, align: TextAlign.Middle);
        // Confirm closes the chooser before it reports the choice.
        foot.Centred().Button("plant.tree.field", size: ButtonSize.Large).Sized(460).Named("plant").Clicked.Add(Confirm);

        // Last, so that the bubble lies over the trees.
        var head = card.Row(Gap.Medium, new Padding(Gap.Medium)).Across(0, 0, 0, Head);
        _tooltipButton = head.Info(size: 72);
        _heading = head.Heading(size: TextSize.Large, align: TextAlign.Middle).Fill();
        head.IconButton("line/close", Tint.Red, ButtonSize.Small).Named("close choice").Clicked.Add(Close);
    }
}
