/*
 * Lays out the dialog that asks for the word, showing it in the message from the same WordKey that
 * the check of the typed text uses.
 */
using Velmora.Engine;

namespace Velmora.Game;

public sealed partial class ProgressResetConfirmationWindow
{
    [SceneData] private InputField _input = null!;
    [SceneData] private Button _confirmButton = null!, _cancelButton = null!;

    public void Build(Area area)
    {
        var body = area.Dialog("head.delete").At(0, 30, from: Corner.Bottom).Content.Body(Gap.Medium);
        body.Message(Phrase.Of("desc.delete", Phrase.Of(WordKey)), TextSize.Medium);
        // The word behind WordKey has to fit this limit in each language, or it could not be typed
        // in full.
        _input = body.Input(limit: 24).Named("word");
        var answers = body.EqualRow(Gap.Medium).Sized(height: 108);
        _cancelButton = answers.Button("cancel.delete", Tint.White).Named("cancel");
        _confirmButton = answers.Button("button.delete", Tint.Red).Named("confirm");
    }
}
