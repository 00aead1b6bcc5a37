using System.Numerics;
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Draws the eye to what has just come, or changed.</summary>
internal static class Arrival
{
    private const float Scale = .6f;
    private const double Length = .3;

    public static void PopUp(this Pose part)
    {
        part.LocalScale = new Vector3(Scale);
        part.ScaleTo(1, Length).With(Ease.OutBack);
    }
}
