using System.Numerics;
using Velmora.Engine;

namespace Velmora.Game;

public sealed partial class FieldView
{
    /// <summary>Makes a field of what lies below an object, its bushes in their order there.</summary>
    /// <param name="meadow">Shown until the field is bought.</param>
    public static void Build(SceneObject field, params SceneObject[] meadow) => field.Add(new FieldView
    {
        _bushes = [.. field.GetAllBelow<BushView>(inactiveToo: true)],
        _fieldStorageView = field.GetBelow<FieldStorageView>(inactiveToo: true)!,
        _hideWhenBuilt = meadow,
        CameraPosition = MainCameraView.Facing(field.Pose.Position),
    });
}
