using Velmora.Engine;

namespace Velmora.Game;

public sealed partial class RewardEffect
{
    private const string Motion = "show";
    private const double Length = 1.7;

    /// <summary>The part of its motion at which the card stands still, as large as it gets.</summary>
    private const double FullSize = .4;

    private static readonly AnimatorPlan Plan = new AnimatorPlan().State(Motion, new Clip(Motion, Length)
        .Scale((0, .4), (.2, 1.12), (.32, 1), (Length - .15, 1), (Length, .8)).Alpha((0, 0), (.12, 1), (Length - .15, 1), (Length, 0))
        .On("light/rays").With(Ease.Linear).TurnZ(0, -50));

    public void Build(Area area)
    {
        const float Size = 400;
        area.At(0, 0, Size, Size, Corner.Middle);
        area.Object.SetActive(false);
        area.Rays(0, 0, .16f);
        _plate = area.Plate("tile/blue").Inset();
        _icon = area.RaisedIcon("reward/unknown", 290).At(0, -8, from: Corner.Middle);
        _name = area.Label(size: 54).At(0, 238, 900, 70, Corner.Middle);
        _rewardAmountText = area.Label(size: 96).At(0, 322, 900, 120, Corner.Middle);
        _debugText = area.Label(size: 40).At(0, 0, Size - 40, Size - 40, Corner.Middle);
        area.Object.Add<CanvasGroup>();
        area.Object.Add(new Animator { Plan = Plan });
    }
}
