using Velmora.Engine;

namespace Velmora.Game;

/// <summary>The tab of the cascades in the debug menu. Once a tester has moved their times, the calendar rests until told otherwise.</summary>
internal sealed class CascadeCheats(CascadeOfferFamily family, IDataBase db, IReadOnlyList<string> allIds)
{
    private static readonly TimeSpan ForcedDuration = new(3, 33, 33);

    private readonly DbValue<bool> _cheating = new(db, "cascade.offers.cheat", false, SaveType.CityIndependent);
    private readonly List<Action> _labels = [];
    private string _chosen = "";

    public bool IsCheating => _cheating.Value;

    public CheatTab Tab()
    {
        if (IsCheating) Log.EmptyTraceLog("Impossible to set proper cascade offers timings because you are cheating");
        _chosen = family.Offers.Keys.First();
        return new("Cascade offers",
        [
            new SelectorCheatItem("Offer id", [.. family.Offers.Keys], id => _chosen = id, _chosen),
            new ButtonCheatItem("Force activate", () => Tamper(ForceActivate)),
            new ButtonCheatItem("Force skip", () => Tamper(static offer => offer.Snapshot.EndTime = GameTime.Now.AddSeconds(3))),
            new InputFieldCheatItem("Set progress", text => Change(offer => SetProgress(offer, text))),
            new ButtonCheatItem("Reset progress", () => Tamper(static offer => offer.Snapshot.ProgressNumber = 0)),
            new ButtonCheatItem("Reset offer", () => Change(static offer => offer.Reset())),
            new ButtonCheatItem("Reset all", ResetAll),
            Label("Cheater", () => IsCheating ? "<color=red>True</color>" : "<color=grey>False</color>"),
            new ButtonCheatItem("Reset cheat", () => _cheating.Save(false)),
            new ButtonCheatItem("Log current dates", LogDates),
            .. allIds.Select(id => Label(id + " status", () => StatusOf(family.Offers.GetValueOrDefault(id)))),
        ]);
    }

    public void WriteLabels()
    {
        foreach (var write in _labels) write();
    }

    private LabelCheatItem Label(string name, Func<string> text) => new(name, write => _labels.Add(() => write(text())));

    private static string StatusOf(CascadeOffer? offer) => offer?.Snapshot switch
    {
        null => "<color=red>DISABLED",
        { IsActivated: true } state => $"<color=#27ae60>ACTIVE {state.ProgressNumber + 1}|{offer.Steps[^1].Number}",
        { IsPurchasedOrExpired: true } => "<color=#d35400>PURCHASED\nOR EXPIRED",
        _ => "<color=#7f8c8d>STANDBY",
    };

    private void Tamper(Action<CascadeOffer> change) => Change(offer =>
    {
        change(offer);
        _cheating.Save(true);
    });

    private void Change(Action<CascadeOffer> change)
    {
        if (family.Running is { } running && running.ID != _chosen)
        {
            Journal.Error($"You can now only cheat on {running.ID} cascade offer");
            return;
        }
        change(family.Offers[_chosen]);
        family.Offers[_chosen].Save();
    }

    private void ForceActivate(CascadeOffer offer)
    {
        offer.Activate(Clock.DeviceTime, GameTime.Now.AddTicks(ForcedDuration.Ticks));
        family.CalculateCalendar();
    }

    private static void SetProgress(CascadeOffer offer, string text)
    {
        if (int.TryParse(text, out int step)) offer.Snapshot.ProgressNumber = Math.Clamp(step, offer.Steps[0].Number, offer.Steps[^1].Number) - 1;
    }

    private void ResetAll()
    {
        foreach (var offer in family.Offers.Values) offer.Reset();
        family.CalculateCalendar();
    }

    private void LogDates()
    {
        if (family.Calendar.Count == 0)
        {
            Log.EmptyTraceLog($"Cascade offer dates isn't created.\nComplete {allIds[0]} offer");
            return;
        }
        int past = family.Calendar.Count(static turn => turn.DateTime <= GameTime.Now.ToDateTime());
        var first = new CascadeOffersDates(family.First!.Snapshot.StartDate, family.First.ID);
        Journal.Error(string.Concat(family.Calendar.Skip(past - 3).Take(10).Prepend(first).Select(static turn => $"{turn}\n")));
    }
}
