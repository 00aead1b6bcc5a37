using System.Numerics;
using Velmora.Engine;

namespace Velmora.Game.Tests;

/// <summary>The HUD with everything running at once.</summary>
public sealed class CrowdedHudTests
{
    [Theory]
    [InlineData(540, 960)]
    [InlineData(420, 1000)]
    [InlineData(1600, 900)]
    public void No_button_lies_on_another_on_the_tasks_or_on_the_middle_of_the_factory(int width, int height)
    {
        using var game = new GameDriver(new GameSetup { Tier = 5 });
        Screen.SetPixels(width, height);
        game.Pass(.2);
        var hud = game.Get<ActivateButtonsHolder>();
        var boosters = game.Get<SideOffersPanel>();
        var buttons = hud.Object.GetAllBelow<ActivatePanelSimpleButton>(inactiveToo: true).Where(static button => button is not (ActivateCouponOfferPopup or PointerButton)).ToArray();
        foreach (var type in Enum.GetValues<SideOfferType>()) boosters.SetOfferEnabled(type, type != SideOfferType.ReinforcementCampaign2);
        foreach (var button in buttons) button.SetVisible(true);
        hud.Object.GetBelow<ColumnOverflow>()!.Rearrange();
        UiLayout.Rebuild(hud.Rect);

        SceneObject[] parts =
        [
            .. buttons.Select(static button => button.Object).Where(static shown => shown.ActiveInScene),
            .. boosters.Object.GetAllBelow<Booster>().Select(static booster => booster.Object),
            .. game.Get<TasksWindowView>().Views.Select(static task => task.Object).Where(static shown => shown.ActiveInScene),
        ];
        Assert.True(parts.Length > 20);
        Assert.Empty(parts.SelectMany((one, place) => parts[(place + 1)..].Where(other => Overlap(BoxOf(one), BoxOf(other))).Select(other => $"{NameOf(one)} on {NameOf(other)}")));

        var window = new Vector2(Screen.Width, Screen.Height);
        var middle = (window * .38f, window * .65f);
        Assert.Empty(parts.Where(part => Overlap(BoxOf(part), middle)).Select(NameOf));
    }

    [Fact]
    public void A_first_offer_stands_at_the_edge_until_there_is_something_else()
    {
        using var game = new GameDriver(new GameSetup { Tier = 1 });
        var hud = game.Get<ActivateButtonsHolder>().Object;
        var (offer, pass) = (hud.GetBelow<ActivateVipOffer>()!, hud.GetAllBelow<ActivateBattlePassPanelButton>(inactiveToo: true).Single());
        game.Pass(.2);
        Assert.InRange(BoxOf(offer.Object).High.X, Screen.Width - 20, Screen.Width);

        pass.SetVisible(true);
        game.Pass(.2);
        Assert.True(BoxOf(offer.Object).High.X < BoxOf(pass.Object).Low.X);
    }

    private static string NameOf(SceneObject part) => part.Get<ActivateButtonBase>()?.GetType().Name ?? part.Name;

    private static bool Overlap((Vector2 Low, Vector2 High) a, (Vector2 Low, Vector2 High) b) =>
        a.Low.X < b.High.X && b.Low.X < a.High.X && a.Low.Y < b.High.Y && b.Low.Y < a.High.Y;

    private static (Vector2 Low, Vector2 High) BoxOf(SceneObject part)
    {
        var (first, second) = (part.Rect.ToScreen(part.Rect.Low), part.Rect.ToScreen(part.Rect.High));
        return (Vector2.Min(first, second), Vector2.Max(first, second));
    }
}
