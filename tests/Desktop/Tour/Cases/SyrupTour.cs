/*
 * Follows syrup from the boxes to the pit. Prepare gets the first tank and an oven going and skips
 * ahead until a capsule is stored; Play then moves the camera from station to station, waiting at
 * each for the event its picture is to show.
 */
using Velmora.Game;

namespace Velmora.Desktop.Tests;

/// <summary>The helicopter brings boxes, two tanks cook them, and the crane of the pit loads a capsule for the oven.</summary>
public sealed class SyrupTour() : TourCase
{
    private static LocationView Town => ViewHolder.GetView<LocationView>()!;

    protected override GameSetup Setup => new() { Tier = 2, Money = 1e15 };

    protected override void Prepare(GameDriver game)
    {
        game.Get<ISyrupTanksController>().CheatUpgrade(0, 100);
        game.Get<IOven>().PurchaseManufacturer(0, isFromEquipmentWindow: false);
        game.Get<IBoxesDepotStorages>().FillStorageAtEventStart();
        game.SkipUntil(() => game.Get<ISyrupTankStorages>().ItemsInStorage(0) > 0);
    }

    protected override void Play()
    {
        Game.Cheat(static () => Look(Town.GetRecyclingBoxStorageView(0)));
        Game.Cheat(static () => EntryPoint.Controllers.Get<IBoxesDepotStorages>().FillStorages(20, null));
        // More than 10 stored boxes are needed, so the eleventh ends the wait.
        Game.SitOut("the helicopter's boxes", () => Game.Ask(static () => EntryPoint.Controllers.Get<IBoxesDepotStorages>().TotalStoredItems > 10));
        Game.Picture("helicopter");

        Game.Wheel(Game.Whole.Middle, 10);
        Game.Cheat(static () => Look(Town.GetRecyclingTankView(1)));
        // The second tank has to be seen for sale before the purchase below takes the sign away.
        // Its index is 1, its name "tank 2".
        Game.See($"tank 2/{nameof(BuyBuildingIconView)}");
        Game.Picture("second tank for sale");
        Game.Cheat(static () => EntryPoint.Controllers.Get<ISyrupTanksController>().PurchaseManufacturer(1, isFromEquipmentWindow: false));
        Game.SitOut("a capsule at the second tank",
            () => Game.Ask(static () => EntryPoint.Controllers.Get<ISyrupTankStorages>().ItemsInStorage(1) > 0));
        Game.Picture("tanks");

        Game.Cheat(static () => Look(Town.GetCapsuleStorageView(0)));
        // Waits for the moment the crane holds something, so that the picture does not show it
        // empty.
        Game.Wait("the crane of the pit", () => Game.Ask(static () => Town.GetCapsuleStorageView(0).IsCraneCarrying), 90);
        Game.Picture("pit");
    }

    /// <summary>
    /// Points the camera at a component of the town. It touches the game's own objects, and the
    /// calls here all run inside Game.Cheat.
    /// </summary>
    private static void Look(Engine.Component at) => EntryPoint.Controllers.Get<ICamera>().SetPosition(MainCameraView.Facing(at.Pose.Position));
}
