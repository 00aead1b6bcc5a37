/*
 * Offers one button for each Mood in Words and marks the one in force. Build makes the buttons and
 * Initialize gives them their clicks, so Build has to come first. Open then brings the service
 * whose Today the clicks set.
 */
using Velmora.Engine;
using static Velmora.Game.LocalAdMediation;

namespace Velmora.Game;

/// <summary>Lets testers tell the local advert service what to get wrong.</summary>
[Window]
public sealed class MediationDebuggerWindow : PanelBase, ILayout
{
    private static readonly IReadOnlyDictionary<Mood, string> Words = new Dictionary<Mood, string>
    {
        [Mood.Fine] = "Works",
        [Mood.Slow] = "Loads slowly",
        [Mood.WithoutAdverts] = "Has no adverts",
        [Mood.WithoutScreen] = "Fails while showing",
    };

    [SceneData] private readonly Dictionary<Mood, Button> _buttons = [];
    private LocalAdMediation _service = null!;

    public void Build(Area area)
    {
        var body = area.Dialog(Phrase.Plain("Advert service")).Content.Body(Gap.Medium, Gap.Wide);
        foreach (var (mood, words) in Words) _buttons[mood] = body.Button(Phrase.Plain(words), Tint.White);
    }

    public override void Initialize()
    {
        ViewHolder.AddView(this, 0);
        SetInterstitialsTriggerActive(false);
        // The click reads _service only when it happens, so it reaches the service from the latest
        // Open. Setting Today drops loaded adverts even if the mood is the same.
        foreach (var (mood, button) in _buttons) button.Clicked.Add(() => Mark(_service.Today = mood));
    }

    public void Open(LocalAdMediation service)
    {
        // The service is set before the window is shown, as a click without one would fail.
        _service = service;
        Mark(service.Today);
        Activate();
    }

    private void Mark(Mood chosen)
    {
        foreach (var (mood, button) in _buttons) button.Look.Tint = mood == chosen ? Tint.Yellow : Tint.White;
    }
}
