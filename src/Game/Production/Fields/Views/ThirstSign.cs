using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Hovers over a field whose bushes wait for water. A tap on it counts as one on its field, which leads to those who water.</summary>
public sealed class ThirstSign : Component
{
    private const float Height = 7;

    public static ThirstSign Build(SceneObject field)
    {
        var sign = TownSign.Build(field, Height, new(260, 210), static area =>
        {
            TownSign.Bubble(area, "field/can").Sticker("thirsty.field", Tint.Blue, TextSize.Medium).At(0, -34, from: Corner.Top);
            return new ThirstSign();
        });
        // Taps read the number of the field from the end of a name.
        sign.Object.Name = $"thirst of {field.Name}";
        return sign;
    }
}
