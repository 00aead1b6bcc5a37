namespace Velmora.Game;

/// <summary>What the window of the fields shows of one that is bought.</summary>
/// <param name="GrowthTime">Seconds from watered to ripe.</param>
/// <param name="HasNewTree">A better tree could grow there, and the player has not looked at it yet.</param>
public readonly record struct FieldState(TreeParametersData Tree, int Ripe, int Growing, int Bushes, int GrowthTime, bool HasNewTree = false)
{
    /// <summary>Picked bushes that nobody has watered yet.</summary>
    public int Dry => Bushes - Ripe - Growing;

    /// <summary>Then the waterers cannot keep up.</summary>
    public static bool AreManyDry(int dry, int bushes) => dry > bushes / 4;

    /// <summary>Then the pickers find too little.</summary>
    public static bool ArePickedBare(int ripe, int pickers) => ripe < pickers;
}
