using System.Numerics;
using Velmora.Engine;

namespace Velmora.Game;

public sealed partial class InvestorView
{
    /// <summary>Seconds that he walks, and that he is glad before he does.</summary>
    private const double WayTime = 3, JoyTime = 1.2;

    /// <summary>How far to the east of his place the door of the office lies, and how high its step is.</summary>
    private const double Door = -12, Doorstep = 1.33;

    /// <summary>Degrees by which he is turned while he waits.</summary>
    private const float ToCamera = 45;

    private const string Model = "model", ArrivalEnd = nameof(InvestorAnimationsCallbackReceiver.Event_ArriveAnimationEnd),
        DepartureEnd = nameof(InvestorAnimationsCallbackReceiver.Event_DepartAnimationEnd);

    /// <summary>Seconds of half a hop, of a turn, and of the step through the door.</summary>
    private const double StepTime = .15, TurnTime = .3, DoorTime = .3;

    /// <summary>Beside the path.</summary>
    private static readonly Vector3 HostsPlace = new(0, 0, -5.5f);

    private static readonly AnimatorPlan Plan = new AnimatorPlan()
        .State("away")
        .State("arrive", Come().Call(ArrivalEnd)).FromAny("arrive").To("wait")
        .State("wait", new Clip("wait", 2).On(Model).With(Ease.InOut).ScaleY(1, 1.03, 1), loops: true)
        .State("depart", Go("depart", 0).Call(DepartureEnd)).FromAny("depart, !happy").To("away")
        .State("rejoice", Go("rejoice", JoyTime).Call(DepartureEnd)).FromAny("depart, happy").To("away");

    [SceneData] private SceneObject _model = null!;

    /// <summary>The host who waits for the investor in front of the office.</summary>
    [SceneData] private BusinnesAnimations _host = null!;

    /// <summary>Makes him as he looks on some occasion, to be copied when he is needed.</summary>
    public static InvestorView Build(string person)
    {
        var investor = new SceneObject("investor");
        var model = new SceneObject(Model, investor);
        model.Pose.LocalAngles = new(0, ToCamera, 0);
        model.Add(new ModelView { Model = person, Use = ModelUse.Travelling });
        model.SetActive(false);
        investor.Add(new Animator { Plan = Plan });
        investor.Add<InvestorAnimationsCallbackReceiver>();
        var host = Figure.Build("people/manager.2", FigurePlans.Business, investor);
        (host.Pose.LocalPosition, host.Pose.LocalAngles) = (HostsPlace, new(0, ToCamera, 0));
        return investor.Add(new InvestorView { _model = model, _host = host.Add<BusinnesAnimations>() });
    }

    /// <summary>Out of the office and along the garden path.</summary>
    private static Clip Come() => new Clip("arrive", WayTime).On(Model).Scale((0, 0), (DoorTime, 1))
        .With(Ease.InOut).Y([.. Hops(0, WayTime, .4, OnDoorstep)]).TurnY((WayTime - TurnTime, 90 - ToCamera), (WayTime, 0))
        .With(Ease.Linear).X(Door, 0);

    /// <summary>Back along the garden path into the office, after some seconds in which he jumps for joy.</summary>
    private static Clip Go(string name, double joy)
    {
        double start = joy + TurnTime, end = start + WayTime;
        return new Clip(name, end).On(Model).With(Ease.InOut).Scale((end - DoorTime, 1), (end, 0)).TurnY((joy, 0), (start, -90 - ToCamera))
            .Y([.. Hops(0, joy, 1.6, static _ => 0, 2 * StepTime), .. Hops(start, end, .4, time => OnDoorstep(end - time))])
            .With(Ease.Linear).X((start, 0), (end, Door));
    }

    private static IEnumerable<ClipKey> Hops(double from, double to, double height, Func<double, double> ground, double every = StepTime) =>
        Enumerable.Range(0, (int)Math.Round((to - from) / every) + 1)
            .Select(i => (ClipKey)(from + i * every, ground(from + i * every) + i % 2 * height));

    /// <summary>The ground so many seconds from the door.</summary>
    private static double OnDoorstep(double seconds) => seconds < 3.5 * StepTime ? Doorstep : 0;
}
