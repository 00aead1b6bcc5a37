using Velmora.Engine;

namespace Velmora.Game.Tests;

public sealed class LocalizationControllerTests : IDisposable
{
    private readonly TestHost _host = new();

    public void Dispose() => _host.Dispose();

    [Theory]
    [InlineData("", SystemLanguage.Ukrainian, CurrentLanguage.Russian)]
    [InlineData("", SystemLanguage.Unknown, CurrentLanguage.English)]
    [InlineData("", SystemLanguage.Korean, CurrentLanguage.Korean)]
    [InlineData("FRENCH", SystemLanguage.Korean, CurrentLanguage.French)]
    [InlineData("klingon", SystemLanguage.Spanish, CurrentLanguage.Spanish)]
    [InlineData("99", SystemLanguage.German, CurrentLanguage.German)]
    public void The_first_start_follows_the_device_and_later_ones_the_player(string saved, SystemLanguage device, CurrentLanguage expected)
    {
        Preferences.Set("savedLanguage", saved);
        Platform.Device = new LocalDevice { Language = device };
        Assert.Equal(expected, LocalizationController.CurrentLanguage);

        _host.Restart();
        Assert.Equal(expected, LocalizationController.CurrentLanguage);
        Assert.Equal($"{expected}".ToLowerInvariant(), Preferences.GetText("savedLanguage"));
    }

    [Fact]
    public void A_key_finds_its_text_and_what_is_missing_shows_its_key()
    {
        LocalizationData[] rows = [new() { DataID = "sum", EnText = "{0} of {1}" }, new() { DataID = "plain", EnText = "{0}" }];
        var texts = new LocalizationGameData { _localizationData = rows }.PrepareContainer<LocalizationDataContainer>();
        Assert.Equal("2 of 3", LocalizationController.Localize(" sum\n", texts, 2, 3));
        Assert.Equal("sum", LocalizationController.Localize("sum ", texts, 2));
        Assert.Equal("{0}", LocalizationController.Localize("plain", texts));
        Assert.Equal("Sum", LocalizationController.Localize(" Sum ", texts));
        Assert.Null(LocalizationController.Localize(null, texts));
        Assert.Equal(" sum ", LocalizationController.Localize(" sum ", data: null));
        Assert.Equal("Deutsch", LocalizationController.LocalizeSingleLanguage("language.name", CurrentLanguage.German));
        Assert.Equal("English", LocalizationController.LocalizeSingleLanguage("language.name", CurrentLanguage.Default));
    }

    [Fact]
    public void What_goes_wrong_at_the_start_is_heard_and_costs_no_text()
    {
        _host.ExpectsFailures = true;
        Platform.Device = null!;
        Assert.Equal("English", LocalizationController.Localize("language.name"));
        Assert.IsType<NullReferenceException>(Assert.Single(_host.Failures));
    }

    [Fact]
    public void A_new_language_reaches_every_label_of_the_scene()
    {
        var label = SceneObject.Ui("label");
        label.Add<TextLabel>();
        var text = label.Add(new TextLocalizationComponent { LocalizationKey = "language.name" });
        _host.Add(label);
        Assert.Equal("English", text.Text.Text);

        LocalizationController.SetCurrentLanguage(CurrentLanguage.Spanish);
        Assert.Equal("Español", text.Text.Text);
        label.SetActive(false);
        text.LocalizationKey = "language2.settings";
        Assert.Equal("Idioma", text.Text.Text);
        LocalizationController.SetCurrentLanguage(CurrentLanguage.English);
        Assert.Equal("Language", text.Text.Text);

        LocalizationController.Reset();
        LocalizationController.SetCurrentLanguage(CurrentLanguage.French);
        Assert.Equal((CurrentLanguage.French, "Language"), (LocalizationController.CurrentLanguage, text.Text.Text));
    }
}
