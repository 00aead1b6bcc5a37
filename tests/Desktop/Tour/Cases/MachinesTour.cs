/*
 * Takes a machine from purchase to care: Play buys a furnace in the equipment window, which closes
 * by itself, then taps the first oven and works down its panel through level, speed, bonus and
 * remedy.
 */
using Velmora.Game;

namespace Velmora.Desktop.Tests;

public sealed class MachinesTour() : TourCase(typeof(EquipmentWindow), typeof(ManufacturePanelView), typeof(ManufacturerModsWindow))
{
    protected override GameSetup Setup => new() { Money = 1e6 };

    protected override void Prepare(GameDriver game) => game.Get<IGetManufacturer>().Recycler.CheatUpgrade(0, 10);

    protected override void Play()
    {
        Visit<EquipmentWindow>(nameof(ActivateProductionWindowButton), nameof(ActivateManufactureTabButton));
        Game.Click(nameof(ActivateProductionWindowButton));
        Game.Click("EquipmentWindow/furnace1/buy");
        Game.SeeNo(nameof(EquipmentWindow));

        Game.Tap("oven 1");
        LookAt<ManufacturePanelView>();
        // The button is held until the level read from the game passes 12, so 13 is the first to
        // end it. Index 0 is the machine tapped as "oven 1".
        Game.Hold("ManufacturePanelView/upgrade", () => Game.Ask(static () => EntryPoint.Controllers.Get<IOven>().Manufacturer(0)!.Level) > 12);
        Game.Click("ManufacturePanelView/speed up");
        Game.See("ManufacturePanelView/speed/Lv 2");
        Game.Click("ManufacturePanelView/bonus");
        LookAt<ManufacturerModsWindow>();
        Close<ManufacturerModsWindow>();
        Game.SitOut("ManufacturePanelView/remedy");
        Game.Click("ManufacturePanelView/remedy");
        LookAt<BerryGenerationPanelView>();
        Close<BerryGenerationPanelView>();
    }
}
