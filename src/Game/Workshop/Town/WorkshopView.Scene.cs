/*
 * Assembles the workshop's place in the town: the blueprint yard, the house with its building
 * site, the signs and the effects. Build first lets the plot create the objects, then adds the
 * animations, and last makes the view that holds references to them all. The stages stand side by
 * side in one array, and the view shows one of them at a time by its index.
 */
using System.Numerics;
using Velmora.Engine;

namespace Velmora.Game;

public sealed partial class WorkshopView
{
    /// <summary>
    /// TowardsBlueprint is the share of the way from the house to the blueprint at which the camera
    /// looks: with the house at 0 and the yard at 20, it faces 12.
    /// </summary>
    private const float TowardsBlueprint = .6f, RoofHeight = 14;

    private static readonly Colour[] ConfettiColours = ["FFD95E", "FF7FA8", "5FC8F5"];

    private static readonly Vector2 HouseRoom = new(24, 24), BlueprintRoom = new(17, 17);

    [SceneData] private SceneObject _site = null!;
    /// <summary>
    /// The order matters, as SetWorkshopStage picks by index: 0 closed, 1 first stage, 2 second
    /// stage, 3 the finished house.
    /// </summary>
    [SceneData] private SceneObject[] _stages = [];
    [SceneData] private WorkshopAnimations[] _workshopAnimations = [];
    [SceneData] private ParticleEmitter _moneyParticles = null!, _dust = null!;
    [SceneData] private ParticleEmitter[] _confetti = [];

    /// <summary>Puts the house and the place of its blueprints on a plot.</summary>
    public static void Build(Gardener plot, Vector2 houseAt, Vector2 blueprintAt)
    {
        const float HouseHeight = 17, BlueprintHeight = 6;
        // Both are filled by the Home callbacks below, which have to run before the animations are
        // built on them.
        SceneObject yard = null!, built = null!;
        plot.Part("blueprint", blueprintAt.X, blueprintAt.Y, BlueprintRoom).Tappable(TapLayer.Workshop, BlueprintHeight).Home(place => yard = place);
        plot.Landmark("workshop", houseAt.X, houseAt.Y, HouseRoom, TapLayer.Workshop,
            HouseHeight, hall => hall.Home(place => built = place), site: AddStages);
        WorkshopBlueprintAnimation.Build(yard);
        // Has to come before the view is made, which gathers the animations below the house. The
        // search includes inactive objects, because the cranes of the later stages start hidden.
        WorkshopAnimations.Build(built);
        // The finished hall is a child of the house, beside the site; signs and effects hang on
        // the house so that they outlast a change of stage.
        var house = built.Parent!;
        var site = house.Children.First(static part => part.Name == Landmarks.Site);
        house.Add(new BuildingAnimation());
        house.Add(new WorkshopView
        {
            _site = site,
            _stages = [.. site.Children, built],
            _workshopAnimations = house.GetAllBelow<WorkshopAnimations>(inactiveToo: true),
            _moneyParticles = AddEffect("coins", yard),
            _dust = AddEffect("dust", house),
            _confetti = Array.ConvertAll(ConfettiColours, colour => AddConfetti(colour, house)),
            BlueprintAnimation = yard.Get<WorkshopBlueprintAnimation>()!,
            WorkshopIcon = WorkshopIcon.Build(house),
            RewardClaimButton = WorkshopRewardClaimButton.Build(yard),
        });
    }

    private static void AddStages(Gardener site)
    {
        // The stages become children of the site in the order they are added here, and that order
        // gives their index. Another child put among them would shift the later ones.
        site.Part("closed").Arrange("""
            ground/soil 19x19       0    0
            place/barrier           0   12
            place/barrier          12    0   90
            place/cone             11   -9
            place/cone             -9   11
            place/sign             10   10   45  1.3
            place/pallet.bricks    -3   -3   15
            place/pallet.planks     4   -4   80
            place/sand             -4    5    0   .9
            """);
        AddBuilders(site.Part("first stage", shown: false).Put("workshop/foundation", 0, 0));
        AddBuilders(site.Part("second stage", shown: false).Put("workshop/shell", 0, 0));
    }

    /// <summary>
    /// Both building stages get the same builders, barriers and crane, so the two differ only in
    /// the model beneath.
    /// </summary>
    private static void AddBuilders(Gardener site)
    {
        site.Busy(13, 6, 270, "people/builder").Busy(-5, 13, 180, "people/builder").Busy(13, -7, 300, "people/builder").Arrange("""
            place/barrier           5   14
            place/cone             13   13
            place/cone            -12   13
            """);
        site.Part("crane", -13, -13).Home(WorkshopAnimations.BuildCrane);
    }

    private static ParticleEmitter AddConfetti(Colour colour, SceneObject house)
    {
        // One emitter has one colour, so each confetti colour gets its own, lifted to roof height.
        var confetti = AddEffect("confetti", house);
        confetti.Colour = colour;
        confetti.Pose.LocalPosition = new(0, RoofHeight, 0);
        return confetti;
    }

    private static ParticleEmitter AddEffect(string effect, SceneObject place)
    {
        var source = new SceneObject(effect, place);
        // Switched off before the emitter is added, and left so until Play switches the object on.
        source.SetActive(false);
        return source.Add(new ParticleEmitter { Effect = effect });
    }
}
