using System.Numerics;
using Velmora.Engine;

namespace Velmora.Game;

public sealed partial class FieldsView
{
    /// <summary>How far around their middle the fields lie, whichever way they are turned, and how high the money begins over them.</summary>
    private const float Reach = 100, MoneyHeight = 9;

    /// <summary>Beside the bushes of the first field.</summary>
    private static readonly Vector3 WorkersPlace = new(20, 0, -6);

    /// <summary>Brings the fields of a place together, in their order there. Workers walk from one to the other.</summary>
    public static void Build(SceneObject town)
    {
        FieldView[] found = town.GetAllBelow<FieldView>(inactiveToo: true);
        var middle = found.Aggregate(Vector3.Zero, (sum, field) => sum + field.Pose.Position) / found.Length;
        var fields = new SceneObject("fields", town);
        fields.Pose.Position = middle;
        fields.Add(new WalkableGround { Size = new(2 * Reach) });
        var money = new SceneObject("money", fields);
        money.Pose.LocalPosition = new(0, MoneyHeight, 0);
        var workers = new SceneObject("workers", fields);
        workers.Pose.Position = found[0].Pose.ToWorld(WorkersPlace);
        fields.Add(new FieldsView
        {
            _fields = [.. found], _workerBase = workers.Pose, _textMoney = money.Add(new TextMoneyEffectContainer()),
            _audioSource = fields.Add(new CityAudioSource()),
        });
    }
}
