/*
 * Models the farm as three stages, picking, watering and growing, each with a rate a minute, and
 * prices what could raise them. Describe writes the present rates and wages into the factory
 * model; Offers yields purchases whose gain comes from entering the changed rate into that model.
 * Both go through the same Crew figures, so present and future are reckoned alike.
 */
using Velmora.Game;

namespace Velmora.Driver;

/// <summary>Hires and trains the people in the fields, and buys more fields.</summary>
internal sealed class FieldsHabit : PlayerHabit
{
    private const string Picking = "picking", Watering = "watering", Growing = "growing";

    /// <summary>Seconds from one bush to the next.</summary>
    private const double Walk = 4;

    /// <summary>As many as the first lesson hires.</summary>
    private const int FirstPickers = 3;

    [Inject] private IBrigadesController _brigades = null!;

    private BrigadesCoordinationController Farm => (BrigadesCoordinationController)_brigades;

    public override void Describe(FactoryModel factory)
    {
        Enter(factory, Picking, Pickers(Farm.PickersBrigades.Level));
        Enter(factory, Watering, Waterers(Farm.WateringManBrigades.Level));
        // Harvest uses the present levels of both crews. Training offers change only their own
        // crew's stage and leave this figure as it is.
        factory.Stages[Growing] = Farm.Fields.Sum(Harvest);
    }

    public override IEnumerable<Purchase> Offers(FactoryModel factory)
    {
        foreach (var offer in OffersOf(Farm.PickersBrigades, Picking, Pickers, Farm.BuyPickers, Farm.UpgradePickers)) yield return offer;
        foreach (var offer in OffersOf(Farm.WateringManBrigades, Watering, Waterers, Farm.BuyWateringMan, Farm.UpgradeWatering)) yield return offer;
        // A price of zero or less yields no offer. A further field is reckoned to grow as much as
        // the first one, and its gain is infinite when a task urges it.
        if (Farm.NextFieldPrice > 0)
            yield return new Purchase($"field {Farm.Fields.Count + 1}", Farm.NextFieldPrice, Farm.BuyField)
            {
                Gain = Player.HabitOf<TasksHabit>().Urges($"Field{Farm.Fields.Count + 1}", Progression.Building, factory, _ => Farm.NextFieldPrice)
                    ? double.PositiveInfinity
                    : factory.GainOf(changed => changed.Stages[Growing] += Harvest(Farm.Fields[0])),
            };

        // Yields up to two offers for a crew, one more worker and one more level. The stage name
        // also decides the minimum: below three pickers or one waterer, hiring has infinite gain
        // and no reckoning is done.
        IEnumerable<Purchase> OffersOf<T>(BrigadesController<T> brigade, string stage, Func<int, Crew> atLevel, Action hire, Action train)
            where T : FieldWorker
        {
            var now = atLevel(brigade.Level);
            if (!brigade.IsComplete)
                yield return new Purchase($"{stage}: worker {now.Count + 1}", brigade.HirePrice, hire)
                {
                    Gain = now.Count < (stage == Picking ? FirstPickers : 1)
                        ? double.PositiveInfinity
                        : factory.GainOf(changed => Enter(changed, stage, now with { Count = now.Count + 1 })),
                };
            // A crew of nobody is not trained, as its rate would stay zero at any level.
            if (now.Count > 0 && !brigade.IsMaxLevel)
                yield return new Purchase($"{stage}: training", brigade.UpgradePrice, train)
                {
                    Gain = factory.GainOf(changed => Enter(changed, stage, atLevel(brigade.Level + 1))),
                };
        }
    }

    private static void Enter(FactoryModel factory, string stage, Crew crew)
    {
        // Three workers who need 6 seconds for a bush and 4 to walk on manage 3 * 60 / 10 = 18
        // bushes a minute.
        factory.Stages[stage] = crew.Count * 60 / (crew.Seconds + Walk);
        factory.Wages[stage] = crew.Pay;
    }

    private Crew Pickers(int level)
    {
        // The first field stands for all of them in working time and income, so at least one must
        // exist.
        var (brigade, field) = (Farm.PickersBrigades, Farm.Fields[0]);
        var (row, now) = (Row("Pickers", level), Row("Pickers", brigade.Level));
        // IncomeAfterWork belongs to the present level, so the ratio of table rows carries it over
        // to the level asked for. If the rows give 10 now and 12 next, pay grows by a fifth; at
        // the present level the ratio is 1.
        double pay = brigade.IncomeAfterWork * field.CurrentTreeParameters.IncomeMod * row.IncomePerBush / now.IncomePerBush;
        return new Crew(brigade.Count, field.ActualWorkingTime(row.ProcessingTime), pay);
    }

    private Crew Waterers(int level)
    {
        var brigade = Farm.WateringManBrigades;
        var (row, now) = (Row("Waterers", level), Row("Waterers", brigade.Level));
        // Scaled like the pay: a row with half the processing time halves the present working
        // time.
        double seconds = brigade.WorkingTime * row.ProcessingTime / now.ProcessingTime;
        return new Crew(brigade.Count, seconds, brigade.IncomeAfterWork * row.IncomePerBush / now.IncomePerBush);
    }

    private FieldWorkerParametersData Row(string worker, int level) =>
        WorkerTables.Of(worker, Game.Tables<BerryGenerationDataContainer>(), Player.City).Levels.Level(level);

    /// <summary>Boxes a minute of a field whose bushes never wait.</summary>
    private double Harvest(BerryFieldController field)
    {
        // A bush is tended twice, by a picker and by a waterer, hence two walks.
        double tending = Pickers(Farm.PickersBrigades.Level).Seconds + Farm.WateringManBrigades.WorkingTime + 2 * Walk;
        // Ten bushes that grow for 40 seconds and are tended for 20 give 10 * 60 / 60 = 10 a
        // minute.
        return field.BerryBushControllers.Length * 60 / (field.GetBushesGrowthTime() + tending);
    }

    /// <param name="Seconds">For a bush.</param>
    private sealed record Crew(int Count, double Seconds, double Pay);
}
