using Velmora.Engine;

namespace Velmora.Game;

public sealed partial class InvestorView
{
    /// <summary>Seconds that he walks, and that he is glad before he does.</summary>
    private const double WayTime = 4, JoyTime = 1.2;

    /// <summary>From his place along the garden path to the street, to the east and to the north.</summary>
    private const double East = 9, North = 20;

    /// <summary>Degrees by which he is turned while he waits.</summary>
    private const float ToCamera = 45;

    private const string Model = "model";

    private static readonly AnimatorPlan Plan = new AnimatorPlan()
        .State("away")
        .State("arrive", Walk("arrive", 0, comes: true).Call(nameof(EndArrival))).FromAny("arrive").To("wait")
        .State("wait", new Clip("wait", 2).On(Model).With(Ease.InOut).ScaleY(1, 1.03, 1), loops: true)
        .State("depart", Walk("depart", 0, comes: false).Call(nameof(EndDeparture))).FromAny("depart, !happy").To("away")
        .State("rejoice", Walk("rejoice", JoyTime, comes: false).Call(nameof(EndDeparture))).FromAny("depart, happy").To("away");

    [SceneData] private SceneObject _model = null!;

    /// <summary>Makes him as he looks on some occasion, to be copied when he is needed.</summary>
    public static InvestorView Build(string person)
    {
        var investor = new SceneObject("investor");
        var model = new SceneObject(Model, investor);
        model.Pose.LocalAngles = new(0, ToCamera, 0);
        model.Add(new ModelView { Model = person, Use = ModelUse.Travelling });
        model.SetActive(false);
        investor.Add(new Animator { Plan = Plan });
        return investor.Add(new InvestorView { _model = model });
    }

    /// <summary>Hops of joy come first, then the way with a small one at each step.</summary>
    private static Clip Walk(string name, double joy, bool comes)
    {
        const double StepTime = .3, TurnTime = .2;
        double corner = joy + WayTime * (comes ? North : East) / (East + North), end = joy + WayTime;
        var hops = new List<ClipKey>();
        for (double time = 0; time < joy; time += StepTime) hops.Add((time, hops.Count % 2 * 1.6));
        for (double time = joy; time <= end; time += StepTime) hops.Add((time, hops.Count % 2 * .35));
        var clip = new Clip(name, end).On(Model).With(Ease.Linear).Y([.. hops]);
        return comes
            ? clip.X((0, East), (corner, East), (end, 0)).Z((0, North), (corner, 0), (end, 0))
                .TurnY((0, 135), (corner, 135), (corner + TurnTime, 225), (end - TurnTime, 225), (end, 360))
            : clip.X((0, 0), (joy, 0), (corner, East), (end, East)).Z((0, 0), (corner, 0), (end, North))
                .TurnY((0, 0), (joy, 0), (joy + TurnTime, 45), (corner, 45), (corner + TurnTime, -45), (end, -45));
    }
}
