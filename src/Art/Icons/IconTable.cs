using Velmora.Engine;

namespace Velmora.Art;

/// <summary>All icons: own drawings, pictures that came with the game, and a picture of every model under its own name where nothing else has that.</summary>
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
        foreach (string model in Models.Names) Add(model, new ModelPicture(model));
        Coins.Register();
        Signs.Register();
        Ornaments.Register();
        foreach (var (code, name) in ReadPictures()) Add(name, new PictureFile(code));
        TierViews.RegisterPictures();
        Welcome.RegisterPictures();
        Sprites.Add(new Sprite("loading/island", new(1080, 860), new ModelPicture("stage/island") { Pitch = 30, Width = 1080, Height = 860 }));
        AddSheets();
        foreach (var (name, like) in Pointers) Sprites.Add(Sprites.Get(like) with { Name = name });
    }

    public static void Add(string name, Drawing drawing) => Sprites.Add(new Sprite(name, drawing.Size, drawing));

    private static void Add(string name, SpriteLook look) => Sprites.Add(new Sprite(name, new(100), look));

    /// <summary>Code points and names from the list that the build also reads.</summary>
    private static IEnumerable<(string Code, string Name)> ReadPictures()
    {
        using var list = new StreamReader(typeof(IconTable).Assembly.GetManifestResourceStream("pictures.txt")!);
        while (list.ReadLine() is { } line)
            if (line.Length > 0 && line[0] != '#' && line.Split(' ', StringSplitOptions.RemoveEmptyEntries) is [var code, .. var names])
                foreach (string name in names) yield return (code, name);
    }

    /// <summary>Small pictures in texts, by their number; an empty name holds those that prices use.</summary>
    private static void AddSheets()
    {
        string[] money =
        [
            "currency/soft", "currency/hard", "currency/manager", "currency/medal", "ticket/advert", "reward/lootbox", "reward/bestbox",
            "sign/experience", "offer/vip", "currency/park",
        ];
        Sprites.AddSheet("", money);
        Sprites.AddSheet("CurrencySpriteAtlas", money);
        foreach (string city in (string[])["Space", "Sky", "Asia", "Water"])
            Sprites.AddSheet($"CurrencySpriteAtlas.{city}", [$"currency/{city.ToLowerInvariant()}", .. money[1..]]);
        Sprites.AddSheet("HardCurrency", "currency/hard");
        Sprites.AddSheet("fakeMedal", "sign/lock");
        Sprites.AddSheet("ManagerHiredCheckmark", "sign/tick");
        Sprites.AddSheet("bush", "field/Base_Tree.ripe");
        Sprites.AddSheet("timer", "line/clock");
        Sprites.AddSheet("WifiIcon", "sign/wifi");
        Sprites.AddSheet("IconSettingsLanguage", "sign/language");
    }
}
