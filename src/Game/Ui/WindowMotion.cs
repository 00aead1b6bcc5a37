using Velmora.Engine;

namespace Velmora.Game;

/// <summary>How windows open and close.</summary>
internal static class WindowMotion
{
    public static readonly AnimatorPlan Plan = new AnimatorPlan()
        .State("open", new Clip("open", .26).With(Ease.OutBack).Scale(.82, 1.04, 1))
        .State("close", new Clip("close", .15).With(Ease.InQuad).Scale(1, .9).Alpha(1, 0).Call(nameof(PanelBase.AnimatedClose), false)).FromAny("close");
}
