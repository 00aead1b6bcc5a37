/*
 * Puts the helicopter on its pad: the craft with its pilot, four boxes, the sound and the animator
 * that flies it. The plan runs in a circle from away over arrive, there and depart back to away.
 * Arrive and Depart of the component set the triggers that start the flights, and leaving a
 * flight's state runs the callback given for it.
 */
using System.Numerics;
using Velmora.Engine;

namespace Velmora.Game;

public sealed partial class HelicopterAnimations
{
    private const float PadHeight = 1.2f;

    /// <summary>
    /// Only the ways out of away and there wait for a trigger. Each flight tells the pilot at its
    /// start to steer, and the hovering tells him to wave.
    /// </summary>
    private static readonly AnimatorPlan Plan = new AnimatorPlan()
        .State("away").To("arrive", "arrive")
        .State("arrive", Helicopter.Come("arrive").Call(nameof(setDriverAnim), 1, at: 0)).Telling<HelicopterArriveAnimationState>().To("there")
        .State("there", Helicopter.Wait("there").Call(nameof(setDriverAnim), 0, at: 0), loops: true).To("depart", "depart", blend: .4)
        .State("depart", Helicopter.Leave("depart").Call(nameof(setDriverAnim), 1, at: 0)).Telling<HelicopterDepartAnimationState>().To("away");

    private static readonly AnimatorPlan Piloting = new AnimatorPlan()
        .State("fly", FigureClips.Steer, loops: true).To("wait", "!isMoving", blend: .2)
        .State("wait", FigureClips.Wave, loops: true).To("fly", "isMoving", blend: .2);

    [SceneData] private SceneObject[] _berryBoxes = [];
    [SceneData] private CityAudioSource _audioSource = null!;
    [SceneData] private Animator? _driver;

    /// <summary>Gives it its pad. The boxes hang on both of its sides.</summary>
    public static void Build(SceneObject pad)
    {
        var place = new SceneObject("helicopter", pad);
        place.Pose.LocalPosition = new Vector3(0, PadHeight, 0);
        var craft = Helicopter.Build(place, Piloting);
        // The front pair comes first, left before right, and SetBoxCount shows them in this order:
        // 3 leaves out the right one at the back.
        var boxes = new List<SceneObject>();
        foreach (float forward in (float[])[1.3f, -1.3f])
            foreach (float right in (float[])[-4.2f, 4.2f])
            {
                var box = new SceneObject("box", craft);
                (box.Pose.LocalPosition, box.Pose.LocalScale) = (new Vector3(right, 1.4f, forward), new Vector3(.7f));
                box.Add(new ModelView { Model = "produce/box", Use = ModelUse.Working, ThrowsShadow = false });
                boxes.Add(box);
            }
        // On the place and not on the craft, since the clips find the craft by its name below here
        // and show it while it is hidden.
        place.Add(new Animator { Plan = Plan });
        var source = place.Add(new CityAudioSource());
        // The craft is still inactive, so the search for the pilot's animator has to include
        // inactive objects.
        place.Add(new HelicopterAnimations
        {
            _berryBoxes = [.. boxes], _audioSource = source, _driver = craft.GetBelow<Animator>(inactiveToo: true),
        });
    }
}
