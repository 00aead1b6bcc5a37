/*
 * Shows a workshop status on a grey card with a button that leads to the workshop. Build creates
 * the controls, SetClickListener connects the button, and Show sets the text, label and colour
 * from a WorkshopStatus.
 */
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Says why no delivery to the workshop is on offer, and leads there.</summary>
public sealed class WaitWorkshopBuildingPanel : Component, ILayout
{
    private TextLabel _statusText = null!;
    private Button _toWorkshopButton = null!;
    private WorkshopStatus? _shown;

    public void Build(Area area)
    {
        var card = area.AsColumn().FitHeight().CardRow(Tint.Grey);
        card.Tile("workshop/hall", 126);
        var lines = card.Column(Gap.Tight).Fill();
        lines.Heading("workshop.SnO");
        _statusText = lines.Description();
        _toWorkshopButton = card.Button(default, size: ButtonSize.Small).Sized(240).Named("to workshop");
    }

    public void SetClickListener(Action action) => _toWorkshopButton.Clicked.Add(action);

    public void SetActiveButton(bool state) => _toWorkshopButton.Interactable = state;

    /// <summary>Null hides it.</summary>
    public void Show(WorkshopStatus? status)
    {
        this.SetActiveOptimize(status is not null);
        // A repeated status returns early, and null only hides the card, leaving _shown and the
        // texts as they were.
        if (status is not { } news || status == _shown) return;
        _shown = status;
        _statusText.Say(news.Text);
        // Without a Deed the button gets the general label and turns blue; with one it shows the
        // Deed and turns green. Both lines test the same value, so keep them in step.
        _toWorkshopButton.Say(news.Deed ?? "move.button.workshop");
        _toWorkshopButton.Look.Tint = news.Deed is null ? Tint.Blue : Tint.Green;
    }
}
