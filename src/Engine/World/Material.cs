using System.Numerics;

namespace Velmora.Engine;

/// <summary>A named set of values that change how meshes and images are drawn, such as "_Full" or "_Dissolve".</summary>
public sealed class Material(string name)
{
    /// <summary>What counts while a value is not set: the model as it was painted.</summary>
    private static readonly Dictionary<string, float> Unset = new()
    {
        ["_Full"] = 0, // filled share of the height
        ["_ColorShiftGradient2"] = 0, // hue shift of the filling, in degrees
        ["_Dissolve"] = 1, // visible share
        ["_full_anim"] = 1, // built share of the height
        ["_fill_mult"] = 1, // opacity of the built share
        ["_alphaMin"] = 1, // least opacity, also of what is not built yet
    };

    private readonly Dictionary<string, float> _numbers = [];
    private readonly Dictionary<string, Colour> _colours = [];

    public string Name { get; } = name;

    /// <summary>How far what is painted on it has moved, in lengths of the mesh: a running belt.</summary>
    public Vector2 Offset { get; set; }

    public float this[string parameter]
    {
        get => _numbers.TryGetValue(parameter, out float value) ? value : Unset.GetValueOrDefault(parameter);
        set => _numbers[parameter] = value;
    }

    /// <summary>"_Color" is multiplied with the whole model, "_Color2" is its filling; white while not set.</summary>
    public Colour ColourOf(string parameter) => _colours.GetValueOrDefault(parameter, Colour.White);

    public void SetColour(string parameter, Colour colour) => _colours[parameter] = colour;

    public Material Copy()
    {
        var copy = new Material(Name) { Offset = Offset };
        foreach (var (key, value) in _numbers) copy._numbers[key] = value;
        foreach (var (key, value) in _colours) copy._colours[key] = value;
        return copy;
    }
}
