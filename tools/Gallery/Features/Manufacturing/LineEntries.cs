/*
 * Stages up to three production lines in a built town and keeps them moving. AddLines goes from
 * oven to slicer to temperer, and Build stocks a machine before the Fetch coroutine of the next
 * one draws from it. Fetch runs without end and gives back what it takes.
 */
using System.Collections;
using Velmora.Engine;
using Velmora.Game;

namespace Velmora.Gallery;

/// <summary>The production lines in their yard.</summary>
internal static class LineEntries
{
    private const float Cycle = 5;

    private static readonly Colour[] Flavours = ["FF5C8A", "FFC53D", "4FD6B8"];

    /// <summary>All nine machines at work with full stores, or as a young factory has them.</summary>
    [Entry("lines", "all", "first")]
    private static void AddLines(Stage stage)
    {
        var town = SceneObject.Copy(FactoryTown.Build(), stage.Root).Get<LocationView>()!;
        ProduceTemplates.Register();
        GalleryProduce.Start(town);
        bool isAll = stage.View.State != "first";
        town.SetLocationTier(isAll ? 7 : 1);
        stage.Look(town.GetSlicingManufacturerView(1).Pose.Position, 84, MainCameraView.Angles.X);
        for (int line = 0; line < (isAll ? 3 : 1); line++)
        {
            var (oven, slicer) = (town.GetOvenManufacturerView(line), town.GetSlicingManufacturerView(line));
            int grade = isAll ? 2 - line : 0;
            Build(oven, grade, ProductType.ProductType1, 4);
            for (int i = 0; i < 6; i++) oven.AddToStorageCapsule();
            Build(slicer, grade, ProductType.ProductType2, 9);
            slicer.Run(Fetch(slicer, oven));
            if (!isAll) continue;
            var temperer = town.GetTemperingManufacturerView(line);
            Build(temperer, grade, ProductType.ProductType3, 12);
            temperer.Run(Fetch(temperer, slicer));
        }
    }

    private static void Build(ManufacturerView machine, int grade, ProductType type, int products)
    {
        machine.UpdateGrade(grade, playAnimation: false, currentProgress: 0);
        machine.SetActiveManager(machine.Id + 1);
        machine.BuyManufacture(playAnimation: false);
        // The colours go round: product 3 has the colour of product 0.
        for (int i = 0; i < products; i++) machine.AddFinishedProduct(new(type, machine.Id, 1, 1) { Color = Flavours[i % Flavours.Length] });
    }

    /// <summary>What the crane takes is put back, so that it never ends.</summary>
    private static IEnumerator Fetch(CraneFedManufacturerView machine, ManufacturerView source)
    {
        while (true)
        {
            // The source must hold a product here, or the index throws. The product is kept in a
            // local because the crane's callback removes it from the source, and the same one is
            // added again after the wait of 5 seconds.
            var product = source.Products[^1];
            machine.TakeProduct(source.GetProduceViewToTake(), () => source.TakeFinishedProduct(product), () => machine.StartWork(Cycle - 2, 1));
            source.StartWork(Cycle, 1);
            yield return Wait.Seconds(Cycle);
            source.AddFinishedProduct(product);
        }
    }
}
