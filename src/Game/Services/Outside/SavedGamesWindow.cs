/*
 * Shows testers a titled list of saved games and, where the caller allows it, lets them delete
 * one. Build lays out the dialog and keeps its title and list, which Open then needs: it destroys
 * the former rows, makes one for each game and activates the window. _rows holds the rows now
 * shown, and both Open and the delete buttons keep it in step with the list.
 */
using System.Globalization;
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>The local store's list of saved games, for testers.</summary>
[Window]
public sealed class SavedGamesWindow : PanelBase, ILayout
{
    [SceneData] private TextLabel _title = null!;
    [SceneData] private Area _list = null!;
    private readonly List<Area> _rows = [];

    public void Build(Area area)
    {
        var frame = area.Dialog(default);
        _title = frame.Title;
        var page = frame.Content.Box("games").Sized(height: 720);
        _list = page.List();
        page.SayWhileEmpty(_list, "sign/look", Phrase.Plain("The store keeps no game"));
    }

    public override void Initialize()
    {
        ViewHolder.AddView(this, 0);
        SetInterstitialsTriggerActive(false);
    }

    /// <param name="delete">Null when games cannot be deleted.</param>
    public void Open(string title, IEnumerable<SavedGame> games, Action<SavedGame>? delete)
    {
        _title.Text = title;
        foreach (var row in _rows) row.Object.Destroy();
        _rows.Clear();
        _rows.AddRange(games.Select(game => AddRow(game, delete)));
        Activate();
    }

    private Area AddRow(SavedGame game, Action<SavedGame>? delete)
    {
        var row = _list.CardRow();
        var words = row.Column(Gap.Tight).Fill();
        words.Heading(Phrase.Plain(game.Name));
        words.Description(Phrase.Plain(string.Create(CultureInfo.InvariantCulture, $"{game.Description}, {game.LastModified:yyyy-MM-dd HH:mm} UTC")));
        if (delete is null) return row;
        // The handler holds its own row and game, so it needs no index that would shift as others
        // go. delete runs first: if it throws, the row stays.
        row.IconButton("sign/delete", Tint.Red).Named("delete").Clicked.Add(() =>
        {
            delete(game);
            _rows.Remove(row);
            row.Object.Destroy();
        });
        return row;
    }
}
