using System.Numerics;
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>The golden light that the super game adds to that of the city.</summary>
public sealed class DirectionalLightView : Component
{
    private const float SuperGameIntensity = .7f, ChangePerSecond = .8f;

    private Lamp _lamp = null!;
    private float _wanted;

    public static DirectionalLightView Build(SceneObject board)
    {
        var light = new SceneObject("light", board);
        light.Pose.LocalPosition = new Vector3(0, 24, 0);
        return light.Add(new DirectionalLightView { _lamp = light.Add(new Lamp { Colour = "FFC860", Intensity = 0, Range = 60, Enabled = false }) });
    }

    public void TriggerNormalLight() => _lamp.Intensity = _wanted = 0;

    public void TriggerDiceGameLight() => _wanted = 0;

    public void TriggerSuperGameLight() => _wanted = SuperGameIntensity;

    public void TriggerFastSuperGameLight() => _lamp.Intensity = _wanted = SuperGameIntensity;

    protected override void OnFrame()
    {
        float most = ChangePerSecond * Clock.Delta;
        _lamp.Intensity += Math.Clamp(_wanted - _lamp.Intensity, -most, most);
        _lamp.Enabled = _lamp.Intensity > 0;
    }
}
