using Velmora.Engine;

namespace Velmora.Game;

/// <summary>A small plate that says something: a badge, a sticker, a timer, a hint. Without a text it is hidden.</summary>
public sealed class Sign : Component
{
    [field: SceneData] public TextLabel Label { get; internal init; } = null!;

    public string Text
    {
        get => Label.Text;
        set
        {
            Label.Text = value;
            Object.SetActive(value.Length > 0);
        }
    }

    /// <summary>Shows the text of a key with its values, and follows the language.</summary>
    public void Say(string key, params object[] values) => Say(Phrase.Of(key, values));

    /// <inheritdoc cref="Say(string, object[])"/>
    public void Say(Phrase phrase)
    {
        Label.Say(phrase);
        Object.SetActive(!phrase.IsEmpty);
    }
}
