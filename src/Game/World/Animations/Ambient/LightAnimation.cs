using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Lets the lamp on its object flicker, again and again by the same curve.</summary>
public sealed class LightAnimation : Component
{
    private Lamp _light = null!;
    private float _timer, _storeIntencity;

    /// <summary>Runs through the curve a second.</summary>
    [field: SceneData] public float FlickeringSpeed { get; set; } = 1;

    /// <summary>What the curve is multiplied with before it is added to the lamp's own light.</summary>
    [field: SceneData] public float FlickeringAmp { get; set; } = 1;

    /// <summary>From 0 to 1.</summary>
    [field: SceneData] public Curve FlickeringCurve { get; set; } = new();

    protected override void OnStart()
    {
        _light = Get<Lamp>()!;
        _storeIntencity = _light.Intensity;
    }

    protected override void OnFrame()
    {
        _timer += Clock.Delta * FlickeringSpeed;
        _light.Intensity = FlickeringCurve.At(_timer) * FlickeringAmp + _storeIntencity;
        if (_timer >= 1) _timer = 0;
    }
}
