namespace Velmora.Game;

/// <summary>The variant of the game data that a tester forces. File names are made from these names.</summary>
public enum ForceGDType
{
    None,
    Baseline,
    Group_A,
    Group_B,
    Group_C,
}
