/*
 * Shows a grey card with a countdown to the workshop's next order. SetTimeInSeconds both switches
 * the card's visibility and updates the sign, and needs Build to have run.
 */
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Says when the workshop will order again.</summary>
public sealed class WaitNewWorkshopOrderPanel : Component, ILayout
{
    private Sign _timerText = null!;
    private int? _shownSeconds;

    public void Build(Area area)
    {
        var card = area.AsColumn().FitHeight().CardRow(Tint.Grey);
        card.Tile("workshop/hall", 126);
        var lines = card.Column(Gap.Tight).Fill();
        lines.Heading("workshop.SnO");
        lines.Description("desc.timer.order.workshop.SnO");
        _timerText = card.Timer(default);
    }

    /// <summary>Null hides it.</summary>
    public void SetTimeInSeconds(int? seconds)
    {
        this.SetActiveOptimize(seconds is not null);
        if (seconds is { } left && seconds != _shownSeconds)
            _timerText.Say(Phrase.Plain("<sprite=0> {0}", Phrase.Of("timer.order.workshop.SnO", Phrase.Time(left))));
        // Null is stored too, so after hiding, the text is written again even for the same number:
        // 30, null, 30 writes it twice.
        _shownSeconds = seconds;
    }
}
