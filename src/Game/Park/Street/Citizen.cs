using System.Numerics;
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>A visitor of the park. He picks a venue with a free spot, walks there, stays a while, perhaps goes inside, and picks another.</summary>
public sealed class Citizen : Component
{
    /// <summary>Seconds.</summary>
    private const float ShortestStay = 8, LongestStay = 22, StayIndoors = 4;

    /// <summary>Each keeps a line of his own, at most so far from the middle of a path.</summary>
    private const float Spread = .32f;

    private enum Doing { Choosing, Walking, Playing, GoingIn, Indoors, ComingOut }

    private Stroller _stroller = null!;
    private Venue[] _venues = [];
    private Footpaths _paths = null!;
    private Chance _chance = null!;
    private Vector2 _aside;
    private Venue? _venue;
    private CitizenPoint? _point;
    private Doing _doing;
    private float _secondsLeft;

    /// <summary>On the plan.</summary>
    public Vector2 At => _stroller.At;

    /// <summary>He is at his first venue when the player comes.</summary>
    internal static Citizen Build(SceneObject parent, int number, Venue[] venues, Footpaths paths, Chance chance)
    {
        var stroller = Stroller.Build(parent, $"citizen {number}", number, ParkPlan.Paving);
        var aside = new Vector2(chance.Range(-Spread, Spread), chance.Range(-Spread, Spread));
        var citizen = new Citizen { _stroller = stroller, _venues = venues, _paths = paths, _chance = chance, _aside = aside };
        stroller.Warp(ParkPlan.Footpaths[number % ParkPlan.Footpaths.Length][0] + aside);
        if (number % 3 > 0 && citizen.Choose() is { } point)
        {
            stroller.Warp(point.At);
            citizen._doing = Doing.Walking;
        }

        return stroller.Object.Add(citizen);
    }

    protected override void OnFrame()
    {
        _secondsLeft -= Clock.Delta;
        if (_stroller.IsWalking || _secondsLeft > 0) return;

        _doing = _doing switch
        {
            Doing.Walking => Play(_point!),
            Doing.Playing when _point!.Door is { } door => WalkTo(door, Doing.GoingIn),
            Doing.GoingIn => Vanish(),
            Doing.Indoors => WalkTo(_point!.At, Doing.ComingOut),
            _ => MoveOn(),
        };
    }

    private Doing Play(CitizenPoint point)
    {
        _stroller.Play(point.IsAdultOnly && _stroller.IsChild ? Stroller.Talk : point.Action, point.Facing);
        _secondsLeft = _chance.Range(ShortestStay, LongestStay);
        return Doing.Playing;
    }

    private Doing WalkTo(Vector2 place, Doing next)
    {
        _stroller.IsSeen = true;
        _stroller.WalkOnTo(place);
        return next;
    }

    private Doing Vanish()
    {
        _stroller.IsSeen = false;
        _secondsLeft = StayIndoors;
        return Doing.Indoors;
    }

    /// <summary>While every spot elsewhere is taken he goes for a walk.</summary>
    private Doing MoveOn()
    {
        _point?.IsBusy = false;
        _point = null;
        var goal = Choose()?.At ?? ParkPlan.Footpaths[_chance.Range(0, ParkPlan.Footpaths.Length)][0];
        _paths.Lead(_stroller, goal, _aside);
        return _point is null ? Doing.Choosing : Doing.Walking;
    }

    /// <summary>Takes a free spot of any open venue but the one where he is.</summary>
    private CitizenPoint? Choose()
    {
        int first = _chance.Range(0, _venues.Length);
        for (int i = 0; i < _venues.Length; i++)
        {
            var venue = _venues[(first + i) % _venues.Length];
            if (ReferenceEquals(venue, _venue) || !venue.IsOpen() || Array.Find(venue.Points, static point => !point.IsBusy) is not { } free)
                continue;

            free.IsBusy = true;
            _venue = venue;
            return _point = free;
        }

        return null;
    }
}
