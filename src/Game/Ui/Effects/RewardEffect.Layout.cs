using Velmora.Engine;

namespace Velmora.Game;

public sealed partial class RewardEffect
{
    private const string Motion = "show";

    /// <summary>The part of every motion at which the card stands still, as large as it gets.</summary>
    private const double FullSize = .4;

    private const double ComingTime = .5;

    private static readonly AnimatorPlan Glance = MotionOf(.9), Brief = MotionOf(1.7), Placed = MotionOf(2.5), Explained = MotionOf(3.5);

    public void Build(Area area)
    {
        const float Size = 400;
        area.At(0, 0, Size, Size, Corner.Middle);
        area.Object.SetActive(false);
        _rays = area.Rays(0, 0, .16f).Hidden().Object;
        _plate = area.Plate("tile/blue").Inset();
        _icon = area.RaisedIcon("reward/unknown", 290).At(0, -8, from: Corner.Middle);
        _name = area.Label(size: 54).At(0, 238, 900, 70, Corner.Middle);
        _rewardAmountText = area.Label(size: 96).At(0, 322, 900, 120, Corner.Middle);
        _place = AddPlace(area);
        _debugText = area.Label(size: 40).At(0, 0, Size - 40, Size - 40, Corner.Middle);
        area.Object.Add<CanvasGroup>();
    }

    private static Sign AddPlace(Area area)
    {
        const float MostWidth = 980;
        var ground = area.Plate("plaque/white").AsColumn(0, new Padding(30, 30, 8, 12)).At(0, 576, from: Corner.Top);
        ground.Object.Add(new SizeFitter { Width = true, Height = true, MostWidth = MostWidth });
        var words = ground.Text("tag", default, TextSize.Heading, TextAlign.Middle);
        words.Wrap = true;
        return ground.Object.Add(new Sign { Label = words });
    }

    private static AnimatorPlan MotionOf(double length) => new AnimatorPlan().State(Motion, new Clip(Motion, length)
        .Scale((0, .4), (.2, 1.12), (.32, 1), (length - .15, 1), (length, .8)).Alpha((0, 0), (.12, 1), (length - .15, 1), (length, 0))
        .On("light/rays").With(Ease.Linear).TurnZ(0, -30 * length));
}
