/*
 * Builds the two cards of one brigade in its constructor and refills them from a BrigadeState with
 * every Show. The first card sells one more worker and carries a bar of hired against limit; the
 * second sells a level and tells time and income. ShowPeopleOf touches only the pictures, so a
 * change of city leaves the numbers as they were.
 */
using System.Globalization;
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>The two cards of a brigade: who is hired, and how well they work.</summary>
public sealed class BrigadeView
{
    private const string Bush = "<sprite=\"bush\" index=0>";

    private readonly string _kind, _timeKey;
    private readonly Bar _hired;
    private readonly TextLabel _income, _time;

    /// <param name="kind">"pickers" or "waterers"; pictures and texts are named after it.</param>
    /// <param name="timeKey">Tells the seconds for a bush.</param>
    public BrigadeView(Area list, string kind, Phrase name, string timeKey, Tint tint)
    {
        _kind = kind;
        _timeKey = timeKey;
        Hire = FieldWorkerParametersView.Build(list, $"field/{kind}", tint, name, "hire.field", "all.hired.field").Named($"hire {kind}");
        Hire.Middle.Description($"about.{kind}.field");
        _hired = Hire.Foot.Bar(height: 58);

        Upgrade = FieldWorkerParametersView.Build(list, $"field/{kind}.trained", tint, $"train.{kind}.field", "train.field", "top.level.field")
            .Named($"train {kind}");
        _time = Upgrade.Middle.Description();
        _income = Upgrade.Foot.Well().AsRow(padding: new Padding(Gap.Small)).FitHeight().Heading(size: TextSize.Body).Fill();
    }

    public FieldWorkerParametersView Hire { get; }

    public FieldWorkerParametersView Upgrade { get; }

    /// <summary>Every city has its own people.</summary>
    public void ShowPeopleOf(CityEventType city)
    {
        Hire.SetPicture(city.LookOf($"field/{_kind}"));
        Upgrade.SetPicture(city.LookOf($"field/{_kind}.trained"));
    }

    public void Show(BrigadeState brigade)
    {
        bool isHired = brigade.Count > 0, isComplete = brigade.Count >= brigade.Limit;
        // With nobody hired the level reads 0, whatever level the state carries.
        var level = Phrase.Of("lvl.under.icon.field", isHired ? brigade.Level : 0);
        Hire.Show(level, isComplete ? null : brigade.HirePrice);
        // Both counts are integers, so the cast has to come before the division: 3 of 10 fills 0.3
        // of the bar, not 0. The limit must be above 0.
        _hired.Show((float)brigade.Count / brigade.Limit);
        _hired.Label.Say("number.workers.field", brigade.Count, brigade.Limit);

        // Without workers the card turns grey and its button cannot be pressed, but a price that
        // exists is still shown.
        Upgrade.Show(isHired ? level : default, brigade.UpgradePrice, isHired);
        _time.Say(isHired
            ? Phrase.Plain("{0} / {1}", Phrase.Of(_timeKey, Format(brigade.Seconds)), Bush)
            : "nobody.field");
        _income.Say(Phrase.Plain("{0} {1}", Phrase.Of("string.income.field"),
            isHired ? Phrase.Of("income.pm.UI", Money.Soft(brigade.Income)) : Phrase.Plain("—")));
    }

    /// <summary>
    /// Keeps one decimal at most, with the separator of the current culture: 2.5 stays "2.5" and
    /// 3.04 becomes "3".
    /// </summary>
    private static string Format(float value) => value.ToString("0.#", CultureInfo.CurrentCulture);
}
