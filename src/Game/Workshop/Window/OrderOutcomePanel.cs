using Velmora.Engine;

namespace Velmora.Game;

/// <summary>An order that has ended, well or too late, with the one button that clears it away.</summary>
public sealed class OrderOutcomePanel : Component, ILayout
{
    private Area _card = null!;
    private BlueprintHeadline _headline = null!;
    private TextLabel _message = null!;

    public Button Button { get; private set; } = null!;

    public void Build(Area area)
    {
        _card = area.AsColumn().FitHeight().CardColumn(Tint.Yellow, Gap.Large);
        _headline = _card.Add<BlueprintHeadline>();
        _message = _card.Message();
        Button = _card.Button(default, size: ButtonSize.Large);
    }

    /// <summary>Says once and for all which kind of end it tells of.</summary>
    public OrderOutcomePanel Telling(Tint card, string message, string deed, Tint button, string name)
    {
        _card.Recolour(card);
        _message.Say(message);
        Button.Named(name).Say(deed);
        Button.Look.Tint = button;
        return this;
    }

    public void Show(OrderHeadline order) => _headline.Show(order);
}
