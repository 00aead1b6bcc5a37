namespace Velmora.Game;

/// <summary>Turns keys into the texts of the player's language. Until the texts are loaded, every key stands for itself.</summary>
[Pending]
public sealed class LocalizationController
{
    public static string Localize(string id) => id.Trim();

    /// <summary>Forgets the texts of a scene that ends.</summary>
    public static void Reset() { }
}
