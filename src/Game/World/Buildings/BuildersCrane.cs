using System.Numerics;
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>A crane behind a building site, which comes when something is built there, lifts a load onto it and leaves.</summary>
internal static class BuildersCrane
{
    private const string Name = "builders' crane", Mast = "mast", Jib = "mast/jib", Load = "mast/jib/load";

    /// <summary>1 divided by the seconds until it stands there.</summary>
    private const float BuildingSpeed = 1.5f;

    private const float JibHeight = 24;

    /// <summary>Degrees: where the jib points at first, and how far it swings to be over the site.</summary>
    private const float Aside = 120, Swing = -75;

    private static readonly Vector3 Place = new(-6.8f, 0, -6.8f), Hook = new(0, -2, 9.6f);

    private static readonly Clip Lift = new Clip("lift", 2.4).With(Ease.InOut)
        .On(Mast).Shown(0, 2.35).Scale((0, 1), (1.9, 1), (2.05, 1.06), (2.35, 0))
        .On(Jib).TurnY((0, 0), (.65, Swing), (1.1, Swing), (1.9, 0))
        .On(Load).With(Ease.InQuad).Y((.65, 0), (.95, -9)).Scale((.8, 1), (.95, 0)).Shown(0, .95);

    /// <summary>All that is ever built on a site shares its crane.</summary>
    public static SceneObject At(SceneObject site)
    {
        if (site.Find(Name) is { } known) return known;
        var crane = new SceneObject(Name, site);
        crane.Pose.LocalPosition = Place;
        var mast = Add(crane, Mast, "body", default);
        var jib = Add(mast, "jib", "jib", new Vector3(0, JibHeight, 0));
        jib.Pose.LocalAngles = new Vector3(0, Aside, 0);
        Add(jib, "load", "load", Hook);
        mast.SetActive(false);
        crane.Add<ClipPlayer>();
        crane.Add(new BuildingAnimation { _anim_speed = BuildingSpeed });
        crane.Add(new FactoryAnimation { _buildingClip = Lift });
        return crane;
    }

    private static SceneObject Add(SceneObject to, string name, string part, Vector3 at)
    {
        var added = new SceneObject(name, to);
        added.Pose.LocalPosition = at;
        added.Add(new ModelView { Model = $"place/builders_crane.{part}", Use = ModelUse.Working });
        return added;
    }
}
