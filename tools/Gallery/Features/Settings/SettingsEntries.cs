/*
 * Opens the settings, the reset question, the language choice, the notices, the rating popup and
 * two windows for testers. Most entries are a single call on the opened window; where an entry has
 * several states, the stage's state string picks the text or the form. The testers' windows are
 * filled by hand with tabs, items and texts whose handlers do nothing.
 */
using Velmora.Engine;
using Velmora.Game;

namespace Velmora.Gallery;

/// <summary>The settings, the question for a rating, and the testers' windows.</summary>
internal static class SettingsEntries
{
    [Entry("settings")]
    private static void ShowSettings(Stage stage) => stage.Open<SettingsWindow>().ShowSwitches(music: true, sounds: false);

    [Entry("start-over")]
    private static void ShowStartOver(Stage stage) => stage.Open<ProgressResetConfirmationWindow>();

    [Entry("language")]
    private static void ShowLanguages(Stage stage) => stage.Open<ChooseLanguageWindow>().UpdateCurrentLanguage(stage.View.Spoken);

    [Entry("notice", "mail", "privacy")]
    private static void ShowNotice(Stage stage)
    {
        const string Dump = "/home/rosa/Downloads/Marlowind/velmora_save_dump_2026-03-02_12-00-00.data";
        var window = stage.Open<NoticeWindow>();
        // The mail notice passes a phrase with its argument filled in, and the dump path as a
        // further text. The path is just a string here: no file is read or needed.
        if (stage.View.State == "mail") window.Tell("sign/support", Phrase.Of("nomail.settings", "support@velmora"), Dump);
        else window.Tell("sign/lock", "nopolicy.settings");
    }

    [Entry("rate-us", "question", "sad")]
    private static void ShowRateUs(Stage stage) => stage.Open<RateUsPopup>().SetActiveSadWindow(stage.View.State == "sad");

    [Entry("debug-menu")]
    private static void ShowDebugMenu(Stage stage)
    {
        var window = stage.Open<CheatsWindow>();
        // The handler is the window's own method, so a click on a tab shows the cheats of that tab
        // without any game code behind it.
        window.SetOnCheatTabClick(window.ShowCheatsOf);
        // These four tabs get a name and no items; they fill the row of tabs beside "General".
        foreach (string name in new[] { "Money", "Analytics", "AdCampain for current Location", "CLOUD SAVE" }) window.CreateTab(new CheatTab(name));
        string[] options = ["syrup1.Manager", "A name that is far too long for its row, and therefore slides to and fro", "Furnace2.Manager"];
        // One item of each kind, in order to see every row layout used here. The handlers are
        // empty, so a press has no effect outside the window; the label alone produces something,
        // by writing "3" through the delegate it is given. The second selector option is long on
        // purpose, to make its row slide.
        window.CreateTab(new CheatTab("General",
            new ToggleCheatItem("TimeScale", static _ => { }, new Colour(128, 128, 128)),
            new ButtonCheatItem("Exception", static () => { }, new Colour(255, 0, 0)),
            new ButtonCheatItem("Open statistics", static () => { }, new Colour(0, 255, 255)),
            new ButtonCheatItem("Only once", static () => { }, DeleteOnClick: true),
            new LabelCheatItem("Session number", static write => write("3")),
            new SelectorCheatItem("Manager", options, static _ => { }, options[0]),
            new InputFieldCheatItem("Add Soft", static _ => { })));
        // The name must equal the one given to the CheatTab above, and the tab must have been
        // created before it is asked for.
        window.ShowCheatsOf("General");
    }

    [Entry("save-loader")]
    private static void ShowSaveLoader(Stage stage)
    {
        var window = stage.Open<SaveLoaderWindow>();
        window.SetStatusText("Off: playing your own save");
        window.SetLogText("Dumps are looked for in /home/rosa/Downloads/Marlowind\nFailed: There is no dump.");
    }
}
