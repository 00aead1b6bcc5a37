/*
 * Checks the list of clients in the warehouse window without a running game behind it: the
 * constructor builds the main canvas, adds it to a host and fetches the view, and the test feeds
 * it orders directly.
 */
using Velmora.Engine;

namespace Velmora.Game.Tests;

public sealed class WarehouseWindowTests : IDisposable
{
    private readonly TestHost host = new();
    private readonly WarehouseUiView window;

    public WarehouseWindowTests()
    {
        var canvas = MainCanvas.Build(Theme.Factory);
        host.Add(canvas);
        window = ViewHolder.GetView<WarehouseUiView>()!;
    }

    public void Dispose() => host.Dispose();

    [Fact]
    public void A_click_on_a_client_shows_what_that_one_wants()
    {
        window.NewOrders.SetOrdersList(
            new OrderItem("person/grandmother", "Tea room", "product/panel", 60, "3M"), new OrderItem("person/banker", "Bank", "product/slice", 25, "1M"));
        window.Activate();
        host.Pass(.5);
        var buttons = window.NewOrders.Object.GetAllBelow<OrderBtn>(inactiveToo: true);
        // There are five buttons, and those without an order are switched off; hence the search
        // among inactive ones too.
        Assert.Equal([true, true, false, false, false], buttons.Select(button => button.Object.ActiveSelf));
        Assert.Contains("Tea room", Texts());

        host.Click(buttons[1]);
        Assert.Equal(1, window.NewOrders.CurrentOrderSelectedIndex);
        Assert.Contains("Bank", Texts());
        Assert.Contains("×25", Texts());

        window.NewOrders.SetOrdersList(new OrderItem("person/princess", "Palace", "product/slice", 5, "2M"));
        // The second client was chosen, but the new list has one entry, so the choice must go back
        // to 0.
        Assert.Equal(0, window.NewOrders.CurrentOrderSelectedIndex);
        Assert.Contains("Palace", Texts());
    }

    /// <summary>
    /// Walks the labels again on each call, so it shows the window as it is after the latest click.
    /// </summary>
    private IEnumerable<string> Texts() => window.NewOrders.Object.GetAllBelow<TextLabel>().Select(label => label.Text);
}
