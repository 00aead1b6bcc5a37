using Velmora.Engine;

namespace Velmora.Game;

public sealed partial class SettingsWindow
{
    [SceneData] private Toggle _musicToggle = null!, _soundsToggle = null!;
    [SceneData] private Image _musicIcon = null!, _soundsIcon = null!;
    [SceneData] private Button _languageButton = null!, _supportButton = null!, _privacyButton = null!, _resetProgressButton = null!;

    public override bool KeepsMoneyInSight => true;

    /// <summary>It stands high, so that the question about starting over has room below it.</summary>
    public void Build(Area area)
    {
        var title = Phrase.Plain("<sprite=\"IconSettings\" index=0> {0}", Phrase.Of("head.settings"));
        var body = area.Dialog(title).At(0, 190, from: Corner.Top).Content.Body(Gap.Medium);
        _musicToggle = Row(body, MusicIcon, "music.settings", out _musicIcon).Switch(true, "on.settings", "off.settings").Named("music");
        _soundsToggle = Row(body, SoundsIcon, "sounds.settings", out _soundsIcon).Switch(true, "on.settings", "off.settings").Named("sounds");
        _languageButton = Row(body, "sign/language", "language2.settings", out _).Button("language.name", Tint.White).Named("language");
        AddHelp(body.CardRow(Tint.Blue));

        var last = body.EqualRow(Gap.Medium).Sized(height: 120);
        _privacyButton = last.Button("privacy.settings", Tint.White, "line/next", iconSize: 40).Named("privacy");
        _privacyButton.Look.Icon!.Object.SiblingIndex = 1;
        _resetProgressButton = last.Button("reset.settings", Tint.Red, "sign/delete").Named("reset");
        body.Description(Phrase.Of("version.settings", Host.Version), align: TextAlign.Middle);
    }

    private static Area Row(Area body, string icon, Phrase name, out Image picture)
    {
        var row = body.Card().AsRow(Gap.Large, new Padding(Gap.Medium, Gap.Large, Gap.Small, Gap.Medium)).FitHeight();
        picture = row.Plate("tile/white").Sized(104, 104).Icon(icon, 76).At(0, 0, from: Corner.Middle);
        row.Heading(name, TextSize.Large).Fill();
        return row;
    }

    private void AddHelp(Area card)
    {
        card.RaisedIcon("sign/support", 170);
        var words = card.Column(Gap.Tight).Fill();
        words.Heading("help.settings", TextSize.Large, on: Tint.Blue);
        words.Description("desc.help.settings", on: Tint.Blue);
        _supportButton = words.Row(0, new Padding(0, 0, Gap.Tight, Gap.Tight), TextAlign.Right)
            .Button("write.settings", Tint.Teal).Sized(420).Named("support");
    }
}
