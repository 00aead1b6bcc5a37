using Velmora.Engine;

namespace Velmora.Game;

public sealed partial class Area
{
    private static readonly (float X, float Y, float Size, float Turn)[] CoinShower = [(-394, -123, 84, -12), (-297, -176, 58, 10), (255, -170, 62, -8), (370, -111, 80, 14)];

    /// <summary>The upper part of a window that hands out money: a scene under a shower of coins. Answers the label of the amount.</summary>
    public TextLabel MoneyStage(string scene)
    {
        var stage = Plate("window/stage").Across(0, 0, 0);
        stage.Plate("rays/stage").Across(0, 0, 0).Get<Image>()!.Colour = Colour.Hex("FFF2BE", .75f);
        foreach (var (x, y, size, turn) in CoinShower) stage.RaisedIcon("currency/soft", size).At(x, y, from: Corner.Middle).Turned(turn);
        Plate("window/lower").Across(0, 438, 0);
        Plate(scene).At(0, 23, from: Corner.Top);
        var row = Row(14).At(0, 322, height: 132, from: Corner.Top);
        row.RaisedIcon("currency/soft", 124);
        var amount = row.Number();
        amount.Object.Name = "amount";
        return amount;
    }
}
