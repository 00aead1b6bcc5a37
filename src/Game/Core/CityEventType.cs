namespace Velmora.Game;

/// <summary>The city of a scene; none is the factory. Keys of saved values are made from these names.</summary>
public enum CityEventType
{
    None,
    Space,
    Sky,
    Asia,
    Water,
}
