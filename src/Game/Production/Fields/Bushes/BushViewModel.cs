/*
 * Makes the template of one kind of tree: four models of its stages under a common node, an
 * animator that squeezes that node, and a fruit effect. BushView copies the template, ties each
 * stage to a BerryBushState and sets the trigger "up" or "down". The clip then calls
 * AnimationEventFired, on which BushView swaps the stage that is shown.
 */
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>One kind of tree: how it looks at each stage, and how it grows from one to the next.</summary>
public sealed class BushViewModel : Component
{
    /// <summary>What builds the templates of all trees.</summary>
    public const string Builder = "tree";

    private const string Stages = "stages";

    /// <summary>
    /// The state names double as triggers and must match the ids "up" and "down" in BushView. For
    /// "up", the height falls to .8 at .4 seconds, where the event fires, rises to 1.14 at .7 and
    /// is back at 1 by 1.1, before the 1.7 seconds after which BushView switches the animator off.
    /// </summary>
    private static readonly AnimatorPlan Growing = new AnimatorPlan().State("rest")
        .State("up", Change("up", .8, 1.14)).FromAny("up").To("rest")
        .State("down", Change("down", .72, 1.05)).FromAny("down").To("rest");

    [SceneData] public SceneObject NoBerry = null!, GreenBerry = null!, YellowBerry = null!, RedBerry = null!;

    /// <summary>Berries that jump up while a worker picks.</summary>
    [SceneData] public SceneObject FruitFxObject = null!;

    [SceneData] public Animator TreeAnimator = null!;
    [SceneData] public BushViewAnimationEvents AnimationEvents = null!;

    public static SceneObject Build(string tree)
    {
        var model = new SceneObject(tree);
        // The clips find this node by its name, so the four stages must hang below it to be
        // squeezed together; the fruit stays outside and keeps its size.
        var stages = new SceneObject(Stages, model);
        var fruit = new SceneObject("fruit", model);
        fruit.Pose.LocalPosition = new(0, 3, 0);
        fruit.Add(new ParticleEmitter { Effect = $"field/{tree}.picked" });
        fruit.SetActive(false);
        model.Add(new BushViewModel
        {
            NoBerry = Stage("bare"), GreenBerry = Stage("green"), YellowBerry = Stage("yellow"), RedBerry = Stage("ripe"), FruitFxObject = fruit,
            TreeAnimator = model.Add(new Animator { Plan = Growing }), AnimationEvents = model.Add<BushViewAnimationEvents>(),
        });
        return model;

        SceneObject Stage(string name)
        {
            var stage = new SceneObject(name, stages);
            stage.Add(new ModelView { Model = $"field/{tree}.{name}", Use = ModelUse.Travelling });
            return stage;
        }
    }

    /// <summary>The tree ducks, changes its looks and stretches.</summary>
    private static Clip Change(string name, double low, double high) => new Clip(name, 1.1).On(Stages).With(Ease.InOut)
        .ScaleY((0, 1), (.4, low), (.7, high), (1.1, 1))
        .ScaleX((0, 1), (.4, 1.06), (.7, .97), (1.1, 1)).ScaleZ((0, 1), (.4, 1.06), (.7, .97), (1.1, 1))
        .Call(nameof(BushViewAnimationEvents.AnimationEventFired), at: .4);
}
