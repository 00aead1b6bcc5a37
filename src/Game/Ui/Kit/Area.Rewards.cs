using Velmora.Engine;

namespace Velmora.Game;

public sealed partial class Area
{
    private static readonly (float X, float Y, float Size, float Turn)[] CoinShower =
        [(-394, -123, 84, -12), (-297, -176, 58, 10), (255, -170, 62, -8), (370, -111, 80, 14)];

    /// <summary>The upper part of a window that hands out money: a scene under a shower of coins. Answers the label of the amount.</summary>
    public TextLabel MoneyStage(string scene, string coin = "currency/soft")
    {
        var stage = Stage(Backdrop.Gold, 438, sparks: false);
        foreach (var (x, y, size, turn) in CoinShower) stage.Area.RaisedIcon(coin, size).At(x, y + 16, from: Corner.Middle).Turned(turn);
        stage.Area.Plate(scene).At(0, 23, from: Corner.Top);
        var row = stage.Area.Row(Gap.Small).At(0, -16, height: 132, from: Corner.Bottom);
        row.RaisedIcon(coin, 124);
        return row.Number().Named("amount");
    }

    /// <summary>One reward in a frame; it is a little higher than wide.</summary>
    public RewardTile RewardTile(float width = 192)
    {
        const float Edge = 10;
        float textSize = MathF.Max(TextSize.Body, MathF.Round(width * .215f)), foot = textSize + 26;
        var tile = Box("reward").Sized(width, width * .74f + foot);
        var glow = tile.Glow();
        var frame = tile.Plate("rarity/rare.prize").Inset();
        frame.Object.Add<CanvasGroup>();
        var ground = frame.Plate("rarity/rare.ground").Inset(Edge, Edge, Edge, foot);
        var rays = ground.Plate("rays/prize").Inset().Hidden();
        var icon = ground.Icon("reward/unknown", 0).Inset(Edge, 6, Edge, 6);
        icon.ExplainMoney(on: frame.Get<Image>());
        return tile.Object.Add(new RewardTile
        {
            Glow = glow,
            Frame = frame,
            Ground = ground.Get<Image>()!,
            Rays = rays,
            Icon = icon,
            Mark = ground.Text("rarity/rare.amount", default, width * .46f).Inset(4, 0, 4).Hidden(),
            Amount = frame.Text("rarity/rare.amount", default, textSize).Across(Edge, 12, Edge, foot - 12, Corner.Bottom),
            Seal = tile.RaisedIcon("sign/tick", 72).At(-14, -18, from: Corner.TopRight).Hidden(),
        });
    }

    /// <summary>One reward in a small box, for a banner.</summary>
    public Area PrizeChip(Prize prize, Tint tint)
    {
        var chip = Chip(tint);
        chip.Icon(prize.Icon, 66).At(0, 8, from: Corner.Top);
        chip.Text("amount", Phrase.Plain(prize.Amount), 32).Across(6, 8, 6, 38, Corner.Bottom);
        return chip;
    }

    /// <summary>Several rewards in the middle of a row, with a plus between each two.</summary>
    public RewardRow Rewards(float tileWidth = 192) => Centred(tileWidth * .07f).Object.Add(new RewardRow { TileWidth = tileWidth });
}
