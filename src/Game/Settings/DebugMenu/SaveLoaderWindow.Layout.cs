/*
 * Lays out the save loader's dialog from top to bottom: the status, a log of fixed height and the
 * two buttons. Build has to fill these fields before AddButtonsCallback, SetStatusText or
 * SetLogText use them.
 */
using Velmora.Engine;

namespace Velmora.Game;

public sealed partial class SaveLoaderWindow
{
    [SceneData] private Button _choseFile = null!, _disableLoader = null!;
    [SceneData] private TextLabel _statusText = null!, _logText = null!;

    public void Build(Area area)
    {
        var body = area.Dialog(Phrase.Plain("Save loader")).Content.Body(edge: Gap.Wide);
        _statusText = body.Message();
        _logText = body.Well().Sized(height: 360).List().Description();
        _logText.Raw = true;
        _logText.SmallestSize = 0; // a long path breaks
        _choseFile = body.Button(Phrase.Plain("Load the newest dump"), Tint.Teal);
        _disableLoader = body.Button(Phrase.Plain("Back to my own save"), Tint.White);
    }
}
