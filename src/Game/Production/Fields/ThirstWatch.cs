using Velmora.Engine;

namespace Velmora.Game;

/// <summary>
/// Notices that those who water cannot keep up, so that the pickers find nothing. Once that has lasted, a sign over the driest field says so.
/// </summary>
internal sealed class ThirstWatch(BrigadesCoordinationController farm, FieldsView view, ITutorialBehaviour tutorial)
{
    /// <summary>Seconds until the sign comes, and until it goes when the pickers find enough again.</summary>
    private const float Patience = 20;

    /// <summary>Seconds in which the player sees what a new or better waterer brings before he is asked for another.</summary>
    private const float TimeToHelp = 180;

    private (int Count, int Level) _waterers = (farm.WateringManBrigades.Count, farm.WateringManBrigades.Level);
    private Deadline _helpWorks;
    private ThirstSign? _shown;

    /// <summary>Seconds without enough berries, less those with enough since.</summary>
    private float _thirst;

    private bool NeedsHelp => farm.IsThirsty && farm.WateringManBrigades.CanImprove;

    public void Tick()
    {
        if (tutorial.IsShowingTutorial || HasHelped()) _thirst = 0;
        else _thirst = Math.Clamp(_thirst + (_helpWorks.IsOver && NeedsHelp ? Clock.Delta : -Clock.Delta), 0, Patience);

        if (_thirst == 0) Show(null);
        else if (_thirst == Patience && _shown is null) Show(view.Fields[farm.Fields.MaxBy(static field => field.GetDryBushesCount())!.Id].Thirst);
    }

    private bool HasHelped()
    {
        var waterers = (farm.WateringManBrigades.Count, farm.WateringManBrigades.Level);
        if (waterers == _waterers) return false;
        _waterers = waterers;
        _helpWorks = Deadline.In(TimeToHelp);
        return true;
    }

    private void Show(ThirstSign? sign)
    {
        if (sign == _shown) return;
        _shown.SetActiveOptimize(false);
        _shown = sign;
        _shown.SetActiveOptimize(true);
    }
}
