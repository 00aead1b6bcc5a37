/*
 * Shows the manager's portrait, one status line and the switch for automatic sales. The four
 * status setters all go through Say, which remembers the last key and seconds and rewrites the
 * text only when either changes, so they can be called every frame. Build must run before them.
 */
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Says how the automatic sales stand, and switches them on and off.</summary>
public sealed class WaitNewManagerOrderPanel : Component, ILayout
{
    private Image _portrait = null!;
    private TextLabel _timerText = null!;
    private Toggle _automationToggle = null!;
    /// <summary>
    /// The key starts as null, so the first status always differs and is written.
    /// </summary>
    private (string Key, int Seconds) _shown;

    public void Build(Area area)
    {
        var card = area.AsColumn().FitHeight().CardRow();
        _portrait = card.Tile("menu/managers", 126).Object.Children[0].Get<Image>()!;
        var lines = card.Column(Gap.Tight).Fill();
        lines.Heading("autoorder.SnO");
        _timerText = lines.Description();
        _automationToggle = card.Switch().Named("automation");
    }

    public void SetPortrait(string icon) => _portrait.Sprite = Sprites.Get(icon);

    /// <summary>
    /// The cast drops the fraction: 12.9 and 12.1 both become 12, so the text changes once a second
    /// at most while counting down.
    /// </summary>
    public void SetTimeInSeconds(float seconds) => Say("autoorder.stage3.SnO", (int)seconds);

    public void SetInProgress() => Say("current.status.order2.workshop.SnO");

    public void SetInQueue() => Say("current.status.order1.workshop.SnO");

    public void SetTurnedOn(bool value) => Say(value ? "autoorder.stage2.SnO" : "autoorder.stage1.SnO");

    public void SetOnAutomationToggle(Action<bool> onClick) => _automationToggle.Changed.Add(onClick);

    /// <summary>Only shows it, without raising a change.</summary>
    public void SetAutomationEnabled(bool value)
    {
        // Setting it silently keeps the callback from SetOnAutomationToggle from running as if the
        // player had used the switch.
        if (_automationToggle.IsOn != value) _automationToggle.SetSilently(value);
    }

    public void SetActiveToggle(bool state) => _automationToggle.Interactable = state;

    /// <summary>
    /// Statuses without a countdown leave seconds at 0, so for them the key alone decides whether
    /// the text changes.
    /// </summary>
    private void Say(string key, int seconds = 0)
    {
        if (_shown != (key, seconds)) _timerText.Say(key, Phrase.Time(seconds));
        _shown = (key, seconds);
    }
}
