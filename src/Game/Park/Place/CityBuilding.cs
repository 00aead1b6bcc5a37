using System.Numerics;
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>One look of a trade post: its building at some size, and what has gathered around it by then.</summary>
internal sealed class CityBuilding : Component
{
    private const string Body = "body", Idle = "idle", Building = "build", Removing = "Removing", Upgrading = "upgrade";

    /// <summary>Buildings show the player a corner.</summary>
    private const float Yaw = -45;

    /// <summary>Ornaments are drawn for a place of this radius, and turned so far to the side where no visitors walk.</summary>
    private const float UsualRadius = 3.2f, OrnamentsYaw = 60;

    /// <summary>Of the part that turns: steps above the ground, and degrees a second.</summary>
    private const float TurningHeight = .5f, TurningSpeed = 24;

    private static readonly AnimatorPlan Plan = new AnimatorPlan()
        .State(Idle, new Clip(Idle, 1))
        .State(Building, new Clip(Building, .8).On(Body).Shown(.33).ScaleY((0, .02), (.33, .02), (.62, 1.14), (.8, 1))).To(Idle)
        .State(Upgrading, new Clip(Upgrading, .45).On(Body).ScaleY(1, .88, 1.14, 1)).To(Idle)
        .State(Removing, new Clip(Removing, .33).On(Body).With(Ease.InQuad).ScaleY(1, 1.08, .02));

    private Animator _anim = null!;

    public static CityBuilding BuildSite(SceneObject place, PostSite site) =>
        Make(place, "site", body => Put(body, "park/site", Yaw, site.Radius / UsualRadius));

    /// <param name="look">From 1, which has no ornaments.</param>
    /// <param name="growth">Share of its full size.</param>
    public static CityBuilding Build(SceneObject place, PostSite site, int look, float growth) => Make(place, $"look {look}", body =>
    {
        string model = BlueprintLooks.Of(site.Id).Model;
        var building = Put(body, site.Turning is null ? model : $"{model}.body", Yaw, site.Scale * growth);
        if (site.Turning is { } part)
            ParkPlan.Put(building, $"{model}.{part}", Vector2.Zero, TurningHeight, use: ModelUse.Working).Add(new Rotate { Y = TurningSpeed });
        if (look > 1) Put(body, $"park/ornaments.{look}", MathF.Sign(site.At.X) * OrnamentsYaw, site.Radius / UsualRadius);
    });

    /// <summary>It waits for the look before it to sink.</summary>
    public void PlayBuildAnimation()
    {
        Object.SetActive(true);
        _anim.Play(Building);
    }

    public void PlayUpgradeAnimation() => _anim.Play(Upgrading);

    public void PlayRemoveAnimation() => _anim.Play(Removing);

    protected override void OnFrame()
    {
        if (_anim is { State: Removing, Progress: > .95 }) Object.SetActive(false);
    }

    /// <summary>It stays out of the kept picture of the park, which would show a change only seconds later.</summary>
    private static SceneObject Put(SceneObject body, string model, float yaw, float scale) =>
        ParkPlan.Put(body, model, Vector2.Zero, yaw: yaw, scale: scale, use: ModelUse.Working);

    private static CityBuilding Make(SceneObject place, string name, Action<SceneObject> fill)
    {
        var look = new SceneObject(name, place);
        fill(new SceneObject(Body, look));
        return look.Add(new CityBuilding { _anim = look.Add(new Animator { Plan = Plan }) });
    }
}
