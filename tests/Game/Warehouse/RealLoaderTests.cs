using static Velmora.Game.Tests.Depository;

namespace Velmora.Game.Tests;

/// <summary>An order with the loaders and the truck of the game.</summary>
public sealed class RealLoaderTests
{
    [Fact]
    public void No_piece_is_lost_or_doubled_however_often_the_game_is_killed_on_the_way()
    {
        const int Stocked = 10, Ordered = 7;
        using var place = new Depository(Saved(new() { CurrentOrder = Accepted(Sale(Ordered)) }, Stocked));
        var game = place.Game;

        for (int kills = 0; place.Current!.State == OrderState.Accepted; kills++)
        {
            Assert.InRange(kills, 0, 12);
            game.Get<IOrderLoader>().AwakeEntities();
            int before = place.Warehouse.TotalStoredItems - place.Current.CollectedProduct;
            game.SkipUntil(() => place.Warehouse.TotalStoredItems - place.Current.CollectedProduct <= before - 3 || place.Current.Missing() == 0, within: 120);
            AutoSaver.SaveSoon();
            game.Pass(2.1);
            game.Kill();

            int carried = ((IProductCarriers)game.Get<IOrderLoader>()).Vehicles.Sum(static loader => loader.CurrentLoad);
            Assert.Equal(Stocked, place.Warehouse.TotalStoredItems + carried + place.Current.CollectedProduct);
        }
        Assert.Equal(Stocked - Ordered, place.Warehouse.TotalStoredItems);
    }
}
