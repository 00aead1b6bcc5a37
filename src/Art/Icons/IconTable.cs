using Velmora.Engine;

namespace Velmora.Art;

/// <summary>All icons: own drawings, pictures that came with the game, and a picture of every model whose name nothing else has.</summary>
internal static class IconTable
{
    /// <summary>What points to buildings out of sight, and what it looks like.</summary>
    private static readonly (string Name, string Like)[] Pointers =
    [
        ("Sprites/warehouse_attention_pointer", "hud/bubble"), ("Sprites/warehouse_attention_icon", "warehouse/hall"),
        ("Sprites/park_point_base", "hud/bubble"), ("Sprites/park_point_icon", "sign/tradepost"),
    ];

    public static void Register()
    {
        string inPark = Palettes.SuffixOf(Palettes.Park.Theme);
        foreach (string model in Models.Names)
            if (!model.EndsWith(inPark, StringComparison.Ordinal)) Add(model, new ModelPicture(model));
        Coins.Register();
        Signs.Register();
        Ornaments.Register();
        PictureLists.RegisterPictures();
        CityProduce.RegisterPictures();
        TierViews.RegisterPictures();
        CityViews.RegisterPictures();
        Welcome.RegisterPictures();
        Delivery.RegisterPictures();
        ParkOrnaments.RegisterPictures();
        Tutor.RegisterPictures();
        FilmCast.RegisterPictures();
        FilmProps.RegisterPictures();
        FilmScenery.Register();
        OfficeRoom.RegisterPictures();
        Sprites.Add(new Sprite("loading/island", new(1080, 860), new ModelPicture("stage/island") { Pitch = 30, Width = 1080, Height = 860 }));
        PictureLists.RegisterSheets();
        foreach (var (name, like) in Pointers) AddLike(name, like);
    }

    /// <summary>Shows something under a second name, and what every city has in its place.</summary>
    private static void AddLike(string name, string like)
    {
        foreach (string look in Sprites.Names.Where(sprite => sprite == like || sprite.StartsWith(like + '@', StringComparison.Ordinal)).ToArray())
            Sprites.Add(Sprites.Get(look) with { Name = name + look[like.Length..] });
    }

    public static void Add(string name, Drawing drawing) => Sprites.Add(new Sprite(name, drawing.Size, drawing));

    public static void Add(string name, SpriteLook look) => Sprites.Add(new Sprite(name, new(100), look));
}
