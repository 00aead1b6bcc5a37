using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Lets the player choose one of the game's languages.</summary>
[Window]
public sealed partial class ChooseLanguageWindow : PanelBase, ILayout
{
    public ChooseLanguageWindow() => ReplaceOthers = false;

    /// <summary>For the windows over a location; the loading screen has one of its own.</summary>
    public override void Initialize()
    {
        ViewHolder.AddView(this, 0);
        Done.Say("button.accept.UI");
        Title.Say(Phrase.Plain("{0} {1}", Money.Icon("sign/language"), Phrase.Of("language2.settings")));
    }

    /// <summary>Each call adds one more listener.</summary>
    public void SetOnLanguageChangeCallback(Action<CurrentLanguage> callback)
    {
        foreach (var (language, button) in _languageButtons) button.Clicked.Add(() =>
        {
            AudioController.CallTrigger(AudioController.AnyButtonClickTrigger);
            callback(language);
        });
    }

    /// <summary>Marks the language that is spoken now; it cannot be chosen again.</summary>
    public void UpdateCurrentLanguage(CurrentLanguage current)
    {
        foreach (var (language, button) in _languageButtons)
        {
            button.Interactable = language != current;
            button.Get<Area>()!.Recolour(language == current ? Tint.Yellow : Tint.White);
            button.Object.Find("tick")!.SetActive(language == current);
        }
    }
}
