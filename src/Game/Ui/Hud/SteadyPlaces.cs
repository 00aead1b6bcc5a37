using System.Numerics;
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>
/// Gives each button of a column or a row of the HUD a place that it keeps for as long as it is shown, so that a click meets what it was
/// aimed at. One that comes back takes its old place, and a new one the first, if they are free. Gaps close only while nobody is there, and
/// old ones behind a window.
/// </summary>
public sealed class SteadyPlaces : Component
{
    /// <summary>Seconds for which a place stays empty after its button has gone.</summary>
    private const double Rest = 3;

    /// <summary>Seconds after which nobody expects it to come back there.</summary>
    private const double LongRest = 60;

    /// <summary>Seconds in which the buttons of a new location come, before anybody can aim at one.</summary>
    private const double Opening = 2;

    /// <summary>Nothing new comes as close to the mouse as this.</summary>
    private const float Reach = 110;

    private readonly List<SceneObject> _shown = [];

    /// <summary>The button that stands in each place, or the last one that did.</summary>
    private readonly List<(SceneObject? Button, bool IsTaken, double FreeSince)> _places = [];
    private double _openedAt;

    /// <summary>All buttons are taking places, wherever the mouse is: it has been busy elsewhere.</summary>
    private bool _isAnew;

    /// <summary>Where the middle of each place lies, seen from the middle of the first.</summary>
    public required Func<int, Vector2> PlaceAt { get; init; }

    /// <summary>Another line that begins with the same place.</summary>
    public SteadyPlaces? Crossing { get; set; }

    /// <summary>In another location all buttons take their places anew.</summary>
    public void BeginAnew() => _openedAt = Clock.RealTime;

    /// <summary>Some windows hide the line.</summary>
    protected override void OnEnable() => CloseGaps();

    protected override void OnFrame()
    {
        if (!EntryPoint.IsPlaying) BeginAnew();
        if (Clock.RealTime - _openedAt < Opening || Presence.IsAway) Vacate();
        else if (ViewHolder.CurrentPanel is { UseDarkBackground: true }) CloseGaps();
    }

    protected override void OnLate()
    {
        Arrange();
        _isAnew = false;
    }

    private void Vacate()
    {
        _places.Clear();
        _isAnew = true;
    }

    /// <summary>The order stays.</summary>
    private void CloseGaps()
    {
        if (!_places.Exists(static place => place is { IsTaken: false, Button: not null } && Clock.RealTime - place.FreeSince >= LongRest)) return;
        var seated = _places.FindAll(static place => place.IsTaken);
        Vacate();
        foreach (var (button, _, _) in seated) Seat(button!, FirstFree());
    }

    private void Arrange()
    {
        FindShown();
        for (int place = 0; place < _places.Count; place++)
            if (_places[place] is { Button: { } button, IsTaken: true } && !_shown.Contains(button)) _places[place] = (button, false, Clock.RealTime);
        foreach (var button in _shown)
            if (!IsSeated(button)) Seat(button, FreePlaceOf(button) ?? FirstFree());
    }

    /// <summary>The boosters have an object of their own among the other buttons.</summary>
    private void FindShown()
    {
        _shown.Clear();
        for (int i = 0; i < Object.Children.Count; i++)
            if (Object.Children[i] is { ActiveSelf: true } part)
                if (part.Get<SideOffersPanel>() is null) _shown.Add(part);
                else AddShown(part.Children);
    }

    private void AddShown(IReadOnlyList<SceneObject> boosters)
    {
        for (int i = 0; i < boosters.Count; i++)
            if (boosters[i].ActiveSelf) _shown.Add(boosters[i]);
    }

    private void Seat(SceneObject button, int place)
    {
        while (_places.Count <= place) _places.Add((null, false, double.NegativeInfinity));
        _places[place] = (button, true, 0);
        button.Rect.AnchoredPosition = PlaceAt(place);
    }

    private int? FreePlaceOf(SceneObject button)
    {
        for (int place = 0; place < _places.Count; place++)
            if (_places[place].Button == button && IsFree(place)) return place;
        return null;
    }

    private int FirstFree()
    {
        int place = 0;
        while (!IsFree(place)) place++;
        return place;
    }

    private bool IsFree(int place) =>
        IsVacant(place) && (place > 0 || Crossing?.IsVacant(place) != false) && (_isAnew || !IsUnderMouse(place));

    /// <summary>Whoever has aimed at the last button there has given up by now.</summary>
    private bool IsVacant(int place) =>
        place >= _places.Count || _places[place] is { IsTaken: false, FreeSince: var since } && Clock.RealTime - since >= Rest;

    private bool IsSeated(SceneObject button)
    {
        foreach (var (holder, isTaken, _) in _places)
            if (isTaken && holder == button) return true;
        return false;
    }

    private bool IsUnderMouse(int place) => Vector2.Distance(Rect.FromScreen(Touches.Pointer), (Rect.Low + Rect.High) / 2 + PlaceAt(place)) < Reach;
}
