namespace Velmora.Engine;

/// <summary>The fonts that all texts are measured with. The program reads the table that the build wrote before it shows anything.</summary>
public static class Fonts
{
    public static FontTable Table { get; set; } = new();
}
