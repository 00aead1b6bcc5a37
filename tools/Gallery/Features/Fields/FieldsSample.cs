using Velmora.Engine;
using Velmora.Game;

namespace Velmora.Gallery;

/// <summary>Fields in full use: bushes at every stage, and boxes beside them.</summary>
internal static class FieldsSample
{
    private const string Box = "Produce/BerryBoxPoolVariant";

    /// <summary>Most bushes are ripe.</summary>
    private static readonly BerryBushState[] Stages =
    [
        BerryBushState.Full, BerryBushState.Full, BerryBushState.NeedWatering, BerryBushState.Full,
        BerryBushState.WateredGrow1, BerryBushState.Full, BerryBushState.WateredGrow2,
    ];

    /// <summary>Buys the first fields of a town and plants a tree on each.</summary>
    /// <param name="stages">Fewer than all for a field that was just bought.</param>
    public static FieldsView Plant(SceneObject town, string[] trees, int stages = 7)
    {
        if (Resources.Find<SceneObject>(Box) is null) GameScenes.Register();
        var fields = town.GetBelow<FieldsView>()!;
        GalleryProduce.Start(fields);
        foreach (var (number, tree) in trees.Index())
        {
            fields.AddField(number);
            foreach (var (i, bush) in fields.Fields[number].Object.GetAllBelow<BushView>().Index())
            {
                bush.Init(tree);
                bush.SetStateBushNoAnimation(Stages[i * 5 / 3 % stages]);
            }
            fields.Fields[number].SetBoxesCount(8 - number * 2);
        }
        return fields;
    }

    /// <summary>Depot, tanks and pit with something in them; the first tank has the best grade.</summary>
    public static void Stock(LocationView town)
    {
        town.GetRecyclingBoxStorageView(0).SetBoxesCount(16);
        town.GetCapsuleStorageView(0).SetBoxesCount(36);
        town.SetIsSecondTankBuilt(true);
        for (int id = 0; id < 2; id++)
        {
            var tank = town.GetRecyclingTankView(id);
            tank.SetBuilt(true, playAnimation: false);
            tank.SetLevel(Machines.Grades - 1 - id, playAnimation: false, currentProgress: 0);
            tank.SetActiveManager(id + 1);
            tank.ShowStock(boxes: 8 - id * 3, capsules: 9 - id * 4);
        }
    }

    /// <summary>Pickers and waterers go to bushes of the first field, and work there for ever.</summary>
    public static void Hire(FieldsView fields, int pickers, int waterers)
    {
        var workers = Resources.Find<FieldWorkerDataSO>(FieldWorkerDataSO.Path)!;
        for (int i = 0; i < pickers + waterers; i++)
        {
            bool picks = i < pickers;
            var bush = fields.GetBushView(0, i * 11 % 42);
            var kind = picks ? workers.PickerOf(CityEventType.None) : workers.WatererOf(CityEventType.None);
            var worker = SceneObject.Copy(kind, fields.WorkerBase.Object).Get<FieldWorkerMoving>()!;
            worker.Init(picks);
            worker.SetDestination(picks ? bush.GetPickingPointTransform : bush.GetWateringPointTransform,
                () => bush.SetBerryGathering(picks), bush.Pose, 1);
        }
    }
}
