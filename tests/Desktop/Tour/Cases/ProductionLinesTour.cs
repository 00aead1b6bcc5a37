/*
 * Shows ovens, slicers and tempering machines, three of each, working from saved snapshots. Play
 * looks at one slicer's panel, moves the camera to the lines, and waits for a new tempered slice
 * as proof that production reaches the last line.
 */
using Velmora.Game;

namespace Velmora.Desktop.Tests;

/// <summary>All nine machines at work, each line in another grade.</summary>
public sealed class ProductionLinesTour() : TourCase
{
    protected override GameSetup Setup => new GameSetup { Tier = 7 }
        .Saved("ovens.snapshots", Lines(capsules: 6, 51, 30, 20))
        .Saved("slicing.snapshots", Lines(capsules: 0, 51, 30, 20))
        .Saved("tempering.snapshots", Lines(capsules: 0, 30, 15, 1));

    protected override void Prepare(GameDriver game) => game.Skip(25);

    protected override void Play()
    {
        Game.Tap("slicer 2");
        Game.See(nameof(ManufacturePanelView));
        Game.Picture("sheet");
        Close<ManufacturePanelView>();
        Game.Cheat(static () => EntryPoint.Controllers.Get<ICamera>()
            .SetPosition(MainCameraView.Facing(Town.GetSlicingManufacturerView(1).Pose.Position)));
        Game.Picture("lines");

        // The newest ID is compared, not the number of slices, so one that leaves meanwhile does
        // not upset the wait. An empty line counts as 0.
        int before = Game.Ask(Tempered);
        Game.Wait("a slice to be tempered", () => Game.Ask(Tempered) > before);
        Game.Wheel(Game.Whole.Middle, 20);
        Game.Picture("near");
    }

    private static LocationView Town => ViewHolder.GetView<LocationView>()!;

    /// <summary>The number of the newest tempered slice.</summary>
    private static int Tempered() =>
        (int)Enumerable.Range(0, 3).SelectMany(static id => Town.GetTemperingManufacturerView(id).Products)
            .Select(static slice => slice.ID).DefaultIfEmpty().Max();

    /// <summary>
    /// The place in the list is the machine's ID: Lines(6, 51, 30, 20) gives machines 0, 1 and 2
    /// the optimization levels 51, 30 and 20, each with 6 capsules stored.
    /// </summary>
    private static ManufacturerSnapshots Lines(int capsules, params int[] optimizations) => new()
    {
        Snapshots = [.. optimizations.Select((level, id) =>
            new ManufacturerSnapshot { ID = id, Level = 50, OptimizationLevel = level, CapsulesStored = capsules })],
    };
}
