namespace Velmora.Engine.Desktop;

/// <summary>What a scenery shows: one level of the world, some layers of it, for one direction of view.</summary>
/// <param name="Grain">How fine its light is: 1 for a town, less for a room.</param>
internal readonly record struct SceneryKey(Look Look, int Level, uint Layers, float Grain)
{
    /// <summary>Half the height of a view that needs a grain of 1.</summary>
    private const float TownSize = 50;

    /// <summary>Whether a scenery with this key can stand in for another: it may be finer, or a little coarser.</summary>
    public bool Suits(SceneryKey wanted) => this == wanted with { Grain = Grain } && Grain <= wanted.Grain * 2;

    public bool Shows(Standing model) => model.Level == Level && (Layers >> model.Layer & 1) != 0;

    /// <summary>The grain for a camera's size: 1, 1/2, 1/4 and so on.</summary>
    public static float GrainFor(float size) => MathF.Pow(2, Math.Clamp(MathF.Round(MathF.Log2(size / TownSize)), -6, 0));
}
