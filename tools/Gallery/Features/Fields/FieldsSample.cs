using Velmora.Engine;
using Velmora.Game;

namespace Velmora.Gallery;

/// <summary>Fields in full use: bushes at every stage, and boxes beside them.</summary>
internal static class FieldsSample
{
    private const string Box = "Produce/BerryBoxPoolVariant";

    /// <summary>Most bushes are ripe.</summary>
    private static readonly BerryBushState[] Stages =
        [BerryBushState.Full, BerryBushState.Full, BerryBushState.NeedWatering, BerryBushState.Full, BerryBushState.WateredGrow1, BerryBushState.Full, BerryBushState.WateredGrow2];

    /// <summary>Buys the first fields of a town and plants a tree on each.</summary>
    /// <param name="stages">Fewer than all for a field that was just bought.</param>
    public static FieldsView Plant(SceneObject town, string[] trees, int stages = 7)
    {
        if (Resources.Find<SceneObject>(Box) is null) GameScenes.Register();
        var fields = town.GetBelow<FieldsView>()!;
        foreach (var (number, tree) in trees.Index())
        {
            fields.AddField(number);
            foreach (var (i, bush) in fields.Fields[number].Object.GetAllBelow<BushView>().Index())
            {
                bush.Init(tree);
                bush.SetStateBushNoAnimation(Stages[i * 5 / 3 % stages]);
            }
            Pile(fields.Fields[number].Object.GetBelow<FieldStorageView>()!, 8 - number * 2);
        }
        return fields;
    }

    /// <summary>Pickers and waterers go to bushes of the first field, and work there for ever.</summary>
    public static void Hire(FieldsView fields, int pickers, int waterers)
    {
        var workers = Resources.Find<FieldWorkerDataSO>(FieldWorkerDataSO.Path)!;
        for (int i = 0; i < pickers + waterers; i++)
        {
            bool picks = i < pickers;
            var bush = fields.GetBushView(0, i * 11 % 42);
            var worker = SceneObject.Copy(picks ? workers.PickerOf(CityEventType.None) : workers.WatererOf(CityEventType.None), fields.WorkerBase.Object)
                .Get<FieldWorkerMoving>()!;
            worker.Init(picks);
            worker.SetDestination(picks ? bush.GetPickingPointTransform : bush.GetWateringPointTransform, () => bush.SetBerryGathering(picks), bush.Pose, 1);
        }
    }

    private static void Pile(FieldStorageView storage, int boxes)
    {
        foreach (var holder in storage._item.Take(boxes))
        {
            SceneObject.Copy(Resources.Find<SceneObject>(Box)!, holder);
            holder.SetActive(true);
        }
    }
}
