using Velmora.Engine;

namespace Velmora.Game.Tests;

public sealed class PhraseTests : IDisposable
{
    private readonly TestHost _host = new();
    private readonly Area _area;

    public PhraseTests()
    {
        LocalizationController.SetCurrentLanguage(CurrentLanguage.English);
        _area = Area.On(SceneObject.Ui("area"), Theme.Factory);
        _host.Add(_area.Object);
    }

    public void Dispose() => _host.Dispose();

    [Fact]
    public void A_label_follows_the_language_with_its_values_also_when_it_was_hidden_or_copied()
    {
        var phrase = Phrase.Plain("{0}: {1}", Phrase.Of("oven.name"), Phrase.Time(90));
        var label = _area.Heading(phrase);
        var hidden = _area.Box().Hidden();
        var late = hidden.Heading(phrase);
        var copy = SceneObject.Copy(label.Object, _area.Object).Get<TextLabel>()!;
        string english = label.Text;

        LocalizationController.SetCurrentLanguage(CurrentLanguage.Russian);
        hidden.Object.SetActive(true);

        string russian = $"{LocalizationController.Localize("oven.name")}: {TimeFormatter.CreateTimeText(90, TimeFormatter.TimeType.Days)}";
        Assert.NotEqual(english, russian);
        Assert.Equal([russian, russian, russian], [label.Text, late.Text, copy.Text]);
    }

    [Fact]
    public void A_plain_text_is_never_looked_up_and_ends_the_phrase_before_it()
    {
        var name = _area.Heading(Phrase.Plain("oven.name"));
        var label = _area.Heading("oven.name");
        label.Text = "12";

        LocalizationController.SetCurrentLanguage(CurrentLanguage.German);
        Assert.Equal(("oven.name", "12"), (name.Text, label.Text));

        Assert.Equal(LocalizationController.Localize("oven.name"), label.Say("oven.name").Text);
    }
}
