using System.Numerics;
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>The golden arrow over the machine whose sheet is open.</summary>
internal sealed class MachineArrow(LocationView location)
{
    private const float Scale = .7f;

    private Animator? _arrow;

    public void PointAt(ManufacturingType type, int id)
    {
        var place = PlaceOf(type, id);
        _arrow ??= TutorialArrow.Build(location.Object).Named("machine arrow");
        _arrow.Pose.Position = place.Pose.Position + new Vector3(0, place.Get<BoxCollider>()!.Size.Y, 0);
        _arrow.Pose.LocalScale = new Vector3(Scale);
        _arrow.Object.SetActive(true);
        _arrow.SetTrigger(TutorialArrow.Appear);
    }

    public void Hide() => _arrow?.Object.SetActive(false);

    private Component PlaceOf(ManufacturingType type, int id) => type switch
    {
        ManufacturingType.Recycling => location.GetRecyclingTankView(id),
        ManufacturingType.Oven => location.GetOvenManufacturerView(id),
        ManufacturingType.Slicing => location.GetSlicingManufacturerView(id),
        _ => location.GetTemperingManufacturerView(id),
    };
}
