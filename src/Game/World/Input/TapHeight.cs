using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Keeps the box by which taps find a place as tall as the building on it, which comes and goes.</summary>
internal sealed class TapHeight : Component
{
    [field: SceneData] public float Shown { get; init; }

    [field: SceneData] public float Hidden { get; init; }

    protected override void OnEnable() => Fit(Shown);

    protected override void OnDisable() => Fit(Hidden);

    private void Fit(float height)
    {
        if (Object.Parent?.Get<BoxCollider>() is { } box) (box.Centre, box.Size) = (box.Centre with { Y = height / 2 }, box.Size with { Y = height });
    }
}
