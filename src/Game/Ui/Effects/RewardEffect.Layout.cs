using Velmora.Engine;

namespace Velmora.Game;

public sealed partial class RewardEffect
{
    private const double ComingTime = .5;

    private static readonly AnimatorPlan Brief = MotionOf(1.7), Placed = MotionOf(2.5), Explained = MotionOf(3.5);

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
        _place = area.Plaque(textSize: TextSize.Heading).At(0, 408, from: Corner.Middle);
        _debugText = area.Label(size: 40).At(0, 0, Size - 40, Size - 40, Corner.Middle);
        area.Object.Add<CanvasGroup>();
    }

    private static AnimatorPlan MotionOf(double length) => new AnimatorPlan().State("show", new Clip("show", length)
        .Scale((0, .4), (.2, 1.12), (.32, 1), (length - .15, 1), (length, .8)).Alpha((0, 0), (.12, 1), (length - .15, 1), (length, 0))
        .On("light/rays").With(Ease.Linear).TurnZ(0, -30 * length));
}
