/*
 * Builds the dialog for choosing a language: a grid two cards wide, filled in the sequence of
 * Order, above a button that closes the window. Each card's button is kept in _languageButtons
 * under its language, and the labels of the title and the closing button are exposed as Title and
 * Done.
 */
using Velmora.Engine;

namespace Velmora.Game;

public sealed partial class ChooseLanguageWindow
{
    /// <summary>In the order in which players read them.</summary>
    private static readonly CurrentLanguage[] Order =
    [
        CurrentLanguage.English, CurrentLanguage.French, CurrentLanguage.German, CurrentLanguage.Japanese,
        CurrentLanguage.Korean, CurrentLanguage.Portuguese, CurrentLanguage.Russian, CurrentLanguage.Spanish,
    ];

    [SceneData] private readonly Dictionary<CurrentLanguage, Button> _languageButtons = [];

    [field: SceneData] internal TextLabel Title { get; private set; } = null!;
    [field: SceneData] internal TextLabel Done { get; private set; } = null!;

    public void Build(Area area)
    {
        var frame = area.Dialog("");
        Title = frame.Title;
        var body = frame.Content.Body(Gap.Wide, Gap.Wide);
        var names = body.Grid(2, 405, 146, Gap.Large);
        foreach (var language in Order)
        {
            // Each name is looked up in the card's own language, whatever language the game is in.
            string name = LocalizationController.LocalizeSingleLanguage("language.name", language);
            var card = names.Card();
            // The Button is added to the card's own object, so the card's image has to take the
            // hits.
            card.Get<Image>()!.TakesHits = true;
            card.Heading(Phrase.Plain(name), TextSize.Title, TextAlign.Middle).Inset(Gap.Medium, 0, Gap.Medium);
            card.Icon("sign/tick", 70).At(-14, -18, from: Corner.TopRight).Named("tick");
            _languageButtons[language] = card.Object.Add(new Button());
        }
        var done = body.Centred().Button("", Tint.Blue, size: ButtonSize.Large).Sized(410);
        done.Object.Add<WindowCloser>();
        Done = done.Label;
    }
}
