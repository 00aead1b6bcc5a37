using Velmora.Engine;

namespace Velmora.Art;

/// <summary>The colours of one place; every model is painted with them. The values given here are those of the factory.</summary>
public sealed record Palette
{
    public string Theme { get; init; } = "factory";

    public Paint Grass { get; init; } = "AEDD63";
    public Paint Lawn { get; init; } = "A0D556";
    public Paint Plaza { get; init; } = "F9DFAE";
    public Paint Kerb { get; init; } = "FFF4DC";
    public Paint Floor { get; init; } = "FBE9C9";
    public Paint Tile { get; init; } = "F4D9AC";
    public Paint Road { get; init; } = "B9ABC9";
    public Paint Dash { get; init; } = "FFF4DC";
    public Paint Soil { get; init; } = "B9764A";
    public Paint Furrow { get; init; } = "A5633B";

    public Paint Leaf { get; init; } = "55B848";
    public Paint LightLeaf { get; init; } = "7ACB4C";
    public Paint Berry { get; init; } = new Paint("FA3A78").Lit("5A0020");
    public Paint Trunk { get; init; } = "9A6240";
    public Paint Wood { get; init; } = "D9955A";

    public Paint Cream { get; init; } = "FFF3DC";
    public Paint RoofA { get; init; } = "F4577F";
    public Paint RoofB { get; init; } = "45A8F2";
    public Paint RoofC { get; init; } = "FFC03A";
    public Paint Syrup { get; init; } = "FB4F8E";

    public Paint Oven { get; init; } = "FF9A45";
    public Paint Slicing { get; init; } = "38C7B8";
    public Paint Tempering { get; init; } = "A478F0";

    public Paint Glass { get; init; } = new Paint("9EE6FF").Lit("1A4458");
    public Paint Metal { get; init; } = "D9DCEB";
    public Paint Dark { get; init; } = "5B3A66";
    public Paint Belt { get; init; } = "7C6A90";
    public Paint Lamp { get; init; } = new Paint("FFE27A").Lit("AA7700");

    /// <summary>The posts of cranes, and what rides on them.</summary>
    public Paint Crane { get; init; } = "45A8F2";
    public Paint Girder { get; init; } = "FFC03A";

    public Colour Sun { get; init; } = "FFEFD0";
    public Colour Sky { get; init; } = "EBDDF2";

    /// <summary>What is seen where nothing stands, from the top of the picture to its foot.</summary>
    public (Colour Top, Colour Middle, Colour Foot) Behind { get; init; } = ("AEDD63", "AEDD63", "AEDD63");
}
