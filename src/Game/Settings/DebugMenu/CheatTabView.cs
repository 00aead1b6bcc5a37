/*
 * Holds the controls of one tab and builds their widgets late. As long as _column is null the tab
 * has not been opened, and Add and Replace change only the list; the first Show builds the column
 * and a widget for every control. From then on each control in the list has a widget, which
 * Replace relies on.
 */
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>One tab of the debug menu. Its widgets are made when they are first seen, so a closed menu costs nothing.</summary>
internal sealed class CheatTabView(string name, Action<string> onClick)
{
    private readonly List<CheatControl> _controls = [];
    private Area? _header, _column;

    public IReadOnlyList<CheatControl> Controls => _controls;

    public void Add(CheatControl control)
    {
        _controls.Add(control);
        if (_column is not null) control.Show(_column);
    }

    public void Replace(CheatControl old, CheatControl fresh)
    {
        _controls[_controls.IndexOf(old)] = fresh;
        if (_column is null) return;
        fresh.Show(_column);
        // The fresh widget was added at the end of the column, so it takes over the old one's
        // index before that one is destroyed.
        fresh.Widget!.SiblingIndex = old.Widget!.SiblingIndex;
        old.Widget.Destroy();
    }

    public void PlaceHeader(Area bar, int place)
    {
        _header ??= CheatCards.Button(bar, name, default, () => onClick(name), TextSize.Body);
        _header.Object.SiblingIndex = place;
    }

    public void Show(Area list)
    {
        if (_column is null)
        {
            _column = list.Column(Gap.Small);
            foreach (var control in _controls) control.Show(_column);
        }
        _column.Object.SetActive(true);
        _header?.Get<Image>()!.Colour = CheatCards.Chosen;
    }

    public void Hide()
    {
        _column?.Object.SetActive(false);
        _header?.Get<Image>()!.Colour = Colour.White;
    }
}
