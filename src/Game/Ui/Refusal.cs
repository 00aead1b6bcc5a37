using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Lies over something that cannot be used now, and says why when it is pressed all the same.</summary>
internal sealed class Refusal : Component
{
    private Func<bool> _isRefused = null!;
    private Image _cover = null!;

    public static TooltipButton Over(Area part, Phrase reason, Func<bool> isRefused)
    {
        var cover = part.Box("refusal").Inset();
        var tooltip = TooltipButton.Over(cover);
        tooltip.Say(reason);
        cover.Object.Add(new Refusal { _isRefused = isRefused, _cover = cover.Get<Image>()! });
        return tooltip;
    }

    protected override void OnFrame() => _cover.TakesHits = _isRefused();
}
