using Velmora.Engine;

namespace Velmora.Game;

/// <summary>A card with a face, a name and a level, framed by its rarity. Who is not found yet is a shadow behind a lock.</summary>
public sealed class PortraitCard : Component
{
    /// <summary>Around its picture, and more below.</summary>
    internal const float Edge = 14, Lip = 10;

    private static readonly Colour Hidden = Colour.Hex("000000", .22f);

    private bool _isNameless;

    [field: SceneData] public Image Portrait { get; internal init; } = null!;
    [field: SceneData] public TextLabel Name { get; internal init; } = null!;

    /// <summary>Hidden while it has no text.</summary>
    [field: SceneData] public Sign Level { get; internal init; } = null!;

    [field: SceneData] internal Image Ground { get; init; } = null!;
    [field: SceneData] internal Image Lock { get; init; } = null!;

    /// <summary>Below the picture, for the name.</summary>
    [field: SceneData] internal float Foot { get; init; }

    /// <summary>The picture takes the name's place, too. To be set before the rarity.</summary>
    public bool IsNameless
    {
        set
        {
            _isNameless = value;
            Ground.Get<Area>()!.Inset(Edge, Edge, Edge, value ? Edge + Lip : Foot);
        }
    }

    public Rarity Rarity
    {
        set
        {
            string look = $"rarity/{value.Name()}";
            Get<Image>()!.Sprite = Sprites.Get(look);
            Ground.Sprite = Sprites.Get(look + (_isNameless ? ".ground" : ".portrait"));
            Level.Get<Image>()!.Sprite = Sprites.Get(look + ".level");
            Name.Style = TextStyles.Find(look);
            Portrait.Colour = value == Rarity.Unknown ? Hidden : Colour.White;
            Lock.Object.SetActive(value == Rarity.Unknown);
        }
    }
}
