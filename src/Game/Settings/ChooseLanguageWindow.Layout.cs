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
        var frame = area.Window("", 960, 1080, 64).At(0, 0, from: Corner.Middle);
        Title = frame.Title;
        var names = frame.Content.Grid(2, 410, 146, 30).At(0, 66, from: Corner.Top);
        foreach (var language in Order)
        {
            var card = names.Card();
            card.Get<Image>()!.TakesHits = true;
            card.Heading(LocalizationController.LocalizeSingleLanguage("language.name", language), 58, TextAlign.Middle).Inset(20, 0, 20);
            card.Icon("sign/tick", 70).At(-14, -18, from: Corner.TopRight).Object.Name = "tick";
            _languageButtons[language] = card.Object.Add(new Button());
        }
        var done = frame.Content.Button("", size: ButtonSize.Large).At(0, 28, 410, 132, Corner.Bottom);
        done.Object.Add<WindowCloser>();
        Done = done.Get<ButtonLook>()!.Label;
    }
}
