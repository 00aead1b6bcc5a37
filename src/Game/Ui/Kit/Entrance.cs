using System.Numerics;
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Draws the eye to what has just come, or changed.</summary>
internal static class Entrance
{
    private const float Scale = .6f;
    private const double Length = .3, Afterglow = 4;

    /// <summary>What has an animator comes by that, which would take a small beginning for the size to rest in.</summary>
    public static void PopUp(this Pose part)
    {
        if (part.Object.Get<Animator>() is not null) return;
        part.LocalScale = new Vector3(Scale);
        part.ScaleTo(1, Length).With(Ease.OutBack);
    }

    /// <summary>It pops up before a light that fades.</summary>
    public static void Shine(this Component part)
    {
        part.Pose.PopUp();
        var light = part.AsArea().Glow();
        light.Object.PlaceFirst();
        light.Object.SetActive(true);
        light.Object.Add(new CanvasGroup()).FadeTo(0, Afterglow).With(Ease.InQuad).OnEnd(light.Object.Destroy);
    }
}
