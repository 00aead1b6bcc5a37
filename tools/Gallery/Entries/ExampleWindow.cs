using Velmora.Engine;
using Velmora.Game;

namespace Velmora.Gallery;

/// <summary>How a window is written: what it does here, what it looks like in <see cref="Build"/>; real ones keep that in a file of its own.</summary>
internal sealed class ExampleWindow : PanelBase, ILayout
{
    private readonly List<Button> offers = [];
    private TextLabel bought = null!;

    [Entry("window")]
    private static void Show(Stage stage) => stage.Open<ExampleWindow>();

    public override void Initialize()
    {
        foreach (var offer in offers) offer.Clicked.Add(() => Buy(offer));
    }

    public void Build(Area area)
    {
        var frame = area.Window("Machines").At(22, 190);
        var tabs = frame.AddTabs(("production/oven", "Machines"), ("transport/truck.full", "Transport"));
        var list = tabs.Page(0).List();
        bought = list.Heading("Nothing bought yet");
        for (int i = 1; i <= 9; i++)
        {
            var row = list.Card(i == 1 ? Tint.Yellow : Tint.White).AsRow(24, new Padding(16, 24, 0, 0));
            row.Tile("production/oven");
            var texts = row.Column(8).Fill();
            texts.Heading($"Oven {i}", 42);
            texts.Description("Bakes capsules into a panel");
            offers.Add(row.Price("<sprite=0>12.5M"));
        }
        tabs.SetBadge(1, "1");
    }

    private void Buy(Button offer)
    {
        offer.Interactable = false;
        bought.Text = $"{offers.Count(other => !other.Interactable)} of {offers.Count} bought";
    }
}
