using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Dims the windows below one that opened over them and takes their clicks, as the dark background does for the location.</summary>
internal sealed class Veil : Component
{
    /// <summary>The location is dark already.</summary>
    private const float Depth = .7f;

    private bool LiesOverAnother => ViewHolder.GetFarPanel is { } lowest && Window is { UseDarkBackground: true } window && lowest != window;

    private PanelBase? Window => Object.Parent!.Get<PanelBase>();

    protected override void OnCreate() => Get<Button>()!.Clicked.Add(() => Window!.Close());

    protected override void OnEnable() => Show(LiesOverAnother);

    protected override void OnFrame()
    {
        if (Get<Image>()!.TakesHits && !LiesOverAnother) Show(false);
    }

    private void Show(bool isShown)
    {
        var image = Get<Image>()!;
        image.TakesHits = isShown;
        image.Colour = Colour.White.WithAlpha(isShown ? Depth : 0);
    }
}
