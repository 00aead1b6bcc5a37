using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Where the board of the dice game lies in a location.</summary>
public sealed class DiceGameRoot : Component
{
    [field: SceneData] public CityEventType City { get; private init; }

    /// <summary>Gives the location of a city its board, before its <see cref="LocationView"/> is built.</summary>
    public static void Build(SceneObject location, CityEventType city) =>
        new SceneObject("dice game", location).Add(new DiceGameRoot { City = city }).Object.SetActive(false);
}
