namespace Velmora.Engine;

/// <summary>A named set of values that change how meshes and images are drawn, such as "_Full" or "_Dissolve".</summary>
public sealed class Material(string name)
{
    private readonly Dictionary<string, float> numbers = [];
    private readonly Dictionary<string, Colour> colours = [];

    public string Name { get; } = name;

    public float this[string parameter]
    {
        get => numbers.GetValueOrDefault(parameter);
        set => numbers[parameter] = value;
    }

    public Colour ColourOf(string parameter) => colours.GetValueOrDefault(parameter, Colour.White);

    public void SetColour(string parameter, Colour colour) => colours[parameter] = colour;

    public Material Copy()
    {
        var copy = new Material(Name);
        foreach (var (key, value) in numbers) copy.numbers[key] = value;
        foreach (var (key, value) in colours) copy.colours[key] = value;
        return copy;
    }
}
