namespace Velmora.Game.Tests;

/// <summary>From the first field to the pit, with the real vehicles and cranes. There is no oven, so all ends in the pit.</summary>
public sealed class SyrupChainTests
{
    private const int Boxes = 7;

    [Fact]
    public void Every_box_becomes_one_capsule_however_often_the_game_is_restarted_on_the_way()
    {
        using var game = new GameDriver(new GameSetup { Money = 0 }
            .Sheet<LoadersData>(fleet => fleet.BaseSpeed *= 3)
            .Sheet<LoadersData>(fleet => fleet.Capacity = Math.Min(4, fleet.MaxCapacity))
            .Sheet<BuildingsData>("syrup1", tank => tank.BaseManufactureTime = 3));
        if (game.Get<IBerryTruckController>().Count == 0) game.Get<IBerryTruckController>().AddTransport(0);
        game.Get<IBerryFieldStorage>().AddToStorage(0, Boxes);
        double pay = game.Get<ISyrupTanksController>().GetSyrupTank(0)!.Income;

        for (int round = 0; round < 20 && game.Get<IPitStorage>().ItemsInStorage(0) < Boxes; round++)
        {
            ((IAwakeEntities)game.Get<IBerryTruckController>()).AwakeEntities();
            game.Skip(6 + round % 5 * 1.4);
            game.Restart();
        }
        game.Skip(120);

        Assert.Equal(Boxes, game.Get<IPitStorage>().ItemsInStorage(0));
        Assert.Equal(Boxes * pay, game.Purse.Money, 3);
        Assert.Equal((0, 0), (game.Get<IBerryFieldStorage>().ItemsInStorage(0), game.Get<IBoxesDepotStorages>().TotalStoredItems));
    }
}
