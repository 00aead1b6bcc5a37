using System.Numerics;
using Velmora.Engine;

namespace Velmora.Game;

public sealed partial class LootboxView
{
    private const float PodiumHeight = 3.47f, FloorHeight = 6.67f, BoxHeight = 9;

    /// <summary>The hall is drawn over the town and under the stage.</summary>
    private const float HallDepth = 1;

    /// <summary>Far below the town, where no other camera looks.</summary>
    private static readonly Vector3 Place = new(0, -500, 0);

    private static readonly Colour[] ConfettiColours = ["FFD95E", "7FE0FF", "FF8FB8", "A5EA57", "FFFFFF"];

    private static readonly AnimatorPlan BoxMotion = new AnimatorPlan()
        .State(Arrive, new Clip(Arrive, 1.5)
            .With(Ease.InQuad).Y((0, 62), (.35, 0), (1.5, 0)).With(Ease.InOut)
            .ScaleY((0, 1.15), (.35, 1.1), (.44, .72), (.6, 1), (.95, 1), (1.08, .78), (1.2, 1.18), (1.5, 1))
            .ScaleX((0, .9), (.35, .95), (.44, 1.18), (.6, 1), (.95, 1), (1.08, 1.14), (1.2, .92), (1.5, 1))
            .TurnZ((0, 0), (.6, 0), (.68, 6), (.77, -7), (.86, 8), (.94, -8), (1.04, 0), (1.5, 0))
            .Call(nameof(LootboxAnimatorEventReceiver.BoxLanding), at: .35).Call(nameof(LootboxAnimatorEventReceiver.BoxShaking), at: 1.15))
        .State(Shake, new Clip(Shake, .5).With(Ease.InOut)
            .ScaleY((0, 1), (.12, .8), (.24, 1.16), (.5, 1)).ScaleX((0, 1), (.12, 1.12), (.24, .94), (.5, 1))
            .Call(nameof(LootboxAnimatorEventReceiver.BoxShaking), at: .18))
        .State(Vanish, new Clip(Vanish, .3).With(Ease.InQuad).Scale(1, .001));

    private static readonly AnimatorPlan LidMotion = new AnimatorPlan()
        .State(Closed, new Clip(Closed, .1).X(0, 0).Y(0, 0).Z(0, 0).TurnZ(0, 0))
        .State(Thrown, new Clip(Thrown, .55).With(Ease.OutQuad).X(0, -9.5).Y((0, 0), (.25, 9), (.55, -1)).Z(0, 8).TurnZ(0, 43));

    private static readonly AnimatorPlan Turning = new AnimatorPlan()
        .State("turn", new Clip("turn", 60).With(Ease.Linear).TurnZ(0, -360), loops: true);

    public static SceneObject Build()
    {
        var root = new SceneObject("lootbox stage");
        root.Pose.LocalPosition = Place;
        var zone = new SceneObject("active zone", root);
        zone.SetActive(false);
        root.Add(new Surroundings { Light = "lootbox" });
        var view = new LootboxView { _activeZone = zone };
        AddCamera(root);
        AddHall(zone);
        // It always stands: whenever something that stands comes or goes, the picture of the town is planned anew.
        AddModel(root, "lootbox/podium", 0).Use = ModelUse.Standing;
        view.AddBox(zone);
        view._coins = AddEmitter(zone, "lootbox/coins", Colour.White);
        view._confetti = Array.ConvertAll(ConfettiColours, colour => AddEmitter(zone, "lootbox/confetti", colour));
        root.Add(view);
        return root;
    }

    /// <summary>It has the box in the lower third of its picture, below the cards.</summary>
    private static void AddCamera(SceneObject root)
    {
        var eye = new SceneObject("camera", root);
        eye.Pose.LocalAngles = new Vector3(22, 0, 0);
        eye.Pose.LocalPosition = new Vector3(0, 27.5f, 0) - eye.Pose.Forward * 80;
        var camera = eye.Add(new Camera { Size = 39.5f, Far = 200, Depth = HallDepth + 1, Enabled = false });
        eye.Add(new LootboxCameraView { Camera = camera });
        eye.Add(new ViewAhead { Camera = camera, IsOver = true });
    }

    /// <summary>What lies behind the stage: light, turning rays and confetti. Its camera sees nothing else.</summary>
    private static void AddHall(SceneObject zone)
    {
        const int Snippets = 56;
        const float GoldenAngle = 2.39996f;
        var eye = new SceneObject("camera of the hall", zone);
        eye.Pose.LocalPosition = new Vector3(0, 100, 0);
        var camera = eye.Add(new Camera { Far = 1, Depth = HallDepth });
        var canvas = SceneObject.Ui("hall", zone);
        canvas.Add(new Canvas { Mode = CanvasMode.Camera, Camera = camera, PlaneDistance = 0, Match = 1 });
        var hall = Area.On(canvas, Theme.Factory);
        hall.Plate("lootbox/hall").Inset();
        hall.Plate("lootbox/light").At(0, 160, from: Corner.Middle);
        hall.Rays(0, 160, .13f).Object.Add(new Animator { Plan = Turning });
        for (int i = 0; i < Snippets; i++)
        {
            var (down, right) = MathF.SinCos(i * GoldenAngle);
            float far = 300 + i * 16;
            var snippet = hall.Plate("lootbox/snippet")
                .At(right * far * .9f, down * far, 14 + i % 3 * 8, 10 + i % 2 * 14, Corner.Middle).Turned(i * 47);
            snippet.Get<Image>()!.Colour = ConfettiColours[i % ConfettiColours.Length];
            snippet.Object.Add(new Animator { Plan = Falling(snippet.Rect.AnchoredPosition.Y, turns: i % 5 - 2) });
        }
    }

    /// <summary>A snippet that reaches the foot of the hall goes on at its top, and comes by where it began.</summary>
    private static AnimatorPlan Falling(float height, int turns)
    {
        const float Reach = 1250, Speed = 90;
        double length = 2 * Reach / Speed, landing = (height + Reach) / Speed;
        return new AnimatorPlan().State("fall", new Clip("fall", length).With(Ease.Linear)
            .Y((0, 0), (landing, -height - Reach), (landing + .001, Reach - height), (length, 0)).TurnZ(0, turns * 360), loops: true);
    }

    private static ModelView AddModel(SceneObject parent, string model, float height)
    {
        var thing = new SceneObject("model", parent);
        thing.Pose.LocalPosition = new Vector3(0, height, 0);
        return thing.Add(new ModelView { Model = model, Use = ModelUse.Working });
    }

    private static ParticleEmitter AddEmitter(SceneObject zone, string effect, Colour colour)
    {
        var source = new SceneObject(effect, zone);
        source.Pose.LocalPosition = new Vector3(0, PodiumHeight + BoxHeight, 0);
        return source.Add(new ParticleEmitter { Effect = effect, Colour = colour });
    }

    private void AddBox(SceneObject zone)
    {
        _bodyModel = AddModel(zone, "", PodiumHeight);
        var box = _bodyModel.Object;
        AddModel(box, "lootbox/treasure", FloorHeight).ThrowsShadow = false;
        _lidModel = AddModel(box, "", BoxHeight);
        _lid = _lidModel.Object.Add(new Animator { Plan = LidMotion });
        box.Add(new LootboxAnimatorEventReceiver(this));
        _box = box.Add(new Animator { Plan = BoxMotion });
    }
}
