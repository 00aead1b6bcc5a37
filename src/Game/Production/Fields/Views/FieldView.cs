using System.Numerics;
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>One field: its bushes, its boxes and the crane over them. Until it is bought, something else stands in its place.</summary>
public sealed partial class FieldView : Component
{
    [SceneData] private List<BushView> _bushes = [];
    [SceneData] private FieldStorageView _fieldStorageView = null!;
    [SceneData] private SceneObject[] _hideWhenBuilt = [];

    /// <summary>Where the camera looks at the field from.</summary>
    [field: SceneData] public Vector3 CameraPosition { get; private set; }

    /// <summary>Where a truck stands under the crane.</summary>
    public Pose TransportPos => _fieldStorageView.Transport;

    /// <summary>A box is still to reach its truck.</summary>
    public bool IsCraneCarrying => _fieldStorageView.IsCraneCarrying;

    public BushView GetBush(int bushId) => _bushes[bushId];

    public void SetFieldBought(bool value)
    {
        Object.SetActive(value);
        _hideWhenBuilt.SetActiveAll(!value);
        _fieldStorageView.Object.SetActive(value);
    }

    public void SetBoxesCount(int count) => _fieldStorageView.SetBoxesCount(count);

    public void AddBoxes() => _fieldStorageView.AddCargo();

    /// <summary>The crane carries a box to a truck.</summary>
    public void RemoveBox(ICargoTransporter vehicle) => _fieldStorageView.RemoveCargoTo(vehicle);

    public void ResetCrane() => _fieldStorageView.ResetCrane();
}
