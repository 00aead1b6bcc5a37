using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Reaches the words and the colour of a button that the kit has made.</summary>
public static class ButtonTexts
{
    extension(Button button)
    {
        /// <summary>Shown as it is: a price, a number.</summary>
        public string Text
        {
            get => button.Label.Text;
            set => button.Label.Text = value;
        }

        public TextLabel Label => button.Look.Label;

        /// <summary>The upper line of a button with two.</summary>
        public TextLabel Verb => button.Look.Verb!;

        public ButtonLook Look => button.Get<ButtonLook>()!;
    }

    /// <summary>Shows the text of a key with its values, and follows the language.</summary>
    public static void Say(this Button button, string key, params object[] values) => button.Label.Say(key, values);

    /// <inheritdoc cref="Say(Button, string, object[])"/>
    public static void Say(this Button button, Phrase phrase) => button.Label.Say(phrase);
}
