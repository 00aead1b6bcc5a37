using Velmora.Engine;

namespace Velmora.Game;

/// <summary>How windows open and close.</summary>
internal static class WindowMotion
{
    public const string Open = "open", Close = "close";

    /// <summary>No way leads out of closing: a second request must not begin it anew.</summary>
    public static readonly AnimatorPlan Plan = new AnimatorPlan()
        .State(Open, new Clip(Open, .26).With(Ease.OutQuad).Scale(.82, 1.04, 1)).To(Close, when: Close)
        .State(Close, new Clip(Close, .15).With(Ease.InQuad).Scale(1, .9).Alpha(1, 0).Call(nameof(PanelBase.AnimatedClose), false));
}
