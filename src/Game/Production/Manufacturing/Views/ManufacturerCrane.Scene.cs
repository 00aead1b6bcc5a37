using System.Numerics;
using Velmora.Engine;

namespace Velmora.Game;

public sealed partial class ManufacturerCrane
{
    /// <summary>The trolley rides at this height, the grabber rests so far below it, and the model of a piston is so long.</summary>
    private const float RailHeight = 11.6f, GrabberAtRest = -1.3f, PistonLength = 10f / 3;

    private const float BeltLength = 5;

    /// <summary>How high a panel and a slice are.</summary>
    private const float PanelHeight = 2.1f, SliceHeight = .55f;

    /// <summary>Where the product is set down.</summary>
    private static readonly Vector3 Belt = new(0, 2.2f, -2.4f);

    [SceneData] private Pose _slider = null!, _grabber = null!, _piston = null!;
    [SceneData] private ModelView _carried = null!, _onBelt = null!;
    [SceneData] private CityAudioSource _audioSource = null!;

    /// <summary>From the foot of the product up to the grabber.</summary>
    [SceneData] private float _grip;

    /// <param name="place">Beside the middle of the machine; the rail runs south from there.</param>
    /// <param name="cargo">The model of the product.</param>
    public static ManufacturerCrane Build(SceneObject place, string cargo, float cargoScale)
    {
        const float Claw = .45f;
        new Gardener(place).Put("production/crane.rail", 0, 0).Put("production/feeder", Belt.X, Belt.Z);
        float grip = (cargo == "produce/panel" ? PanelHeight : SliceHeight) * cargoScale + Claw;
        var trolley = Show("production/crane.trolley", place, new(0, RailHeight, Belt.Z));
        var grabber = Show("production/crane.grabber", trolley.Object, new(0, GrabberAtRest, 0));
        var piston = Show("production/crane.piston", trolley.Object, default, ModelUse.Working);
        piston.Pose.LocalAngles = new(90, 0, 0);
        return place.Add(new ManufacturerCrane
        {
            _slider = trolley.Pose,
            _grabber = grabber.Pose,
            _piston = piston.Pose,
            _grip = grip,
            _carried = Product(grabber.Object, new(0, -grip, 0)),
            _onBelt = Product(place, Belt),
            _audioSource = place.Add(new CityAudioSource()),
        });

        ModelView Product(SceneObject on, Vector3 at)
        {
            var product = Show(cargo, on, at);
            product.Pose.LocalScale = new(cargoScale);
            product.Object.SetActive(false);
            return product;
        }
    }

    private static ModelView Show(string model, SceneObject on, Vector3 at, ModelUse use = ModelUse.Travelling)
    {
        var part = new SceneObject(model, on);
        part.Pose.LocalPosition = at;
        return part.Add(new ModelView { Model = model, Use = use });
    }
}
