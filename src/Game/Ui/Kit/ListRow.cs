using Velmora.Engine;

namespace Velmora.Game;

/// <summary>A row of a list: a picture, a name and a few words; what can be done with it follows at its end.</summary>
public sealed class ListRow : Component
{
    public const float Height = 174;

    private const float LockedAlpha = .55f;

    [field: SceneData] internal Area Tile { get; init; } = null!;
    [field: SceneData] internal Image Icon { get; init; } = null!;
    [field: SceneData] internal TextLabel Name { get; init; } = null!;
    [field: SceneData] internal TextLabel Description { get; init; } = null!;

    /// <summary>Stands out behind a row to which the player was led.</summary>
    public static Area Frame(Area row) => row.Plate("chosen").Inset(-8, -8, -8, -8).Hidden();

    public void Show(string icon, Phrase name, Phrase description)
    {
        Icon.Sprite = Get<Area>()!.Theme.Sprite(icon);
        Name.Say(name);
        Description.Say(description);
    }

    /// <summary>Yellow marks the next best buy, grey is locked.</summary>
    public void Recolour(Tint tint)
    {
        bool locked = tint == Tint.Grey;
        Get<Area>()!.Recolour(tint);
        Tile.Recolour(locked ? Tint.Grey : Tint.White);
        Icon.SetGrayscale(locked);
        Icon.SetTintAlpha(locked ? LockedAlpha : 1);
    }
}
