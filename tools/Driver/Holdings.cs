/*
 * Reduces the running game to a sorted map from names to numbers, so that two moments can be
 * compared or kept as text. Now fills the map from the controllers of the present scene in four
 * passes, so a scene must be running; Parse fills it from text instead. Both put their entries in
 * through Note, which drops zeros, so a missing name and a count of zero mean the same to the
 * indexer and to Differences. The internal lists at the end decide which fleets, machines,
 * blueprints, fountains and cases there are to count.
 */
using System.Globalization;
using Velmora.Game;
using static Velmora.Driver.Running;

namespace Velmora.Driver;

/// <summary>What a player owns at one moment, by name: the balances, and all that was bought or claimed with them.</summary>
public sealed class Holdings
{
    /// <summary>
    /// Ordinal order makes the text depend only on the contents, not on the culture or the order of
    /// counting.
    /// </summary>
    private readonly SortedDictionary<string, double> _counts = new(StringComparer.Ordinal);

    private Holdings() { }

    public IEnumerable<string> Names => _counts.Keys;

    /// <summary>0 for what the player does not have.</summary>
    public double this[string name] => _counts.GetValueOrDefault(name);

    /// <summary>Asks the controllers of the running game, not its save.</summary>
    public static Holdings Now()
    {
        var now = new Holdings();
        now.CountBalances();
        now.CountProduction();
        now.CountCollections();
        now.CountClaims();
        return now;
    }

    /// <summary>Reads what <see cref="ToString"/> has written.</summary>
    public static Holdings Parse(string text)
    {
        var read = new Holdings();
        // "coins=50;tier=1" becomes two entries, split at the semicolon and then at the equals
        // sign, so no name may contain either character.
        foreach (string[] entry in text.Split(';').Select(static entry => entry.Split('=')))
            read.Note(entry[0], double.Parse(entry[1], CultureInfo.InvariantCulture));
        return read;
    }

    /// <summary>The names of which the other has more or less.</summary>
    public string[] Differences(Holdings other) => [.. Names.Union(other.Names).Where(name => this[name] != other[name])];

    /// <summary>
    /// The invariant culture keeps the decimal point that Parse expects, whatever the machine's
    /// language.
    /// </summary>
    public override string ToString() => string.Join(';', _counts.Select(static pair => FormattableString.Invariant($"{pair.Key}={pair.Value}")));

    private void CountBalances()
    {
        Note("coins", Purse.Now.Money);
        Note("crystals", Purse.Now.Crystals);
        Note("medals", Purse.Now.Medals);
        Note("manager coins", Purse.Now.ManagerCoins);
        Note("credits", Get<IParkSoftCurrency>().ParkSoftBalance);
        Note("chest tickets", Get<IMiniGameTicketsCurrency>().MiniGameTicketsBalance);
        Note("tier", Get<IPrestige>().CurrentTier);
    }

    private void CountProduction()
    {
        var farm = (BrigadesCoordinationController)Get<IBrigadesController>();
        Note("fields", farm.Fields.Count);
        Note("pickers", farm.PickersBrigades.Count);
        Note("pickers level", farm.PickersBrigades.Level);
        Note("waterers", farm.WateringManBrigades.Count);
        Note("waterers level", farm.WateringManBrigades.Level);
        foreach (var fleet in Fleets())
        {
            // The type is the key, so fleets of one type would share an entry and the later count
            // would replace the earlier.
            Note($"{fleet.Type}", fleet.Count);
            Note($"{fleet.Type} level", fleet.Level);
        }
        foreach (var (kind, line) in Machines())
        {
            // Never null here, because Machines yields only lines that have a manufacturer.
            var machine = kind.Manufacturer(line)!;
            Note($"{machine.StringID} level", machine.Level);
            Note($"{machine.StringID} speed", machine.OptimizationLevel);
        }
    }

    private void CountCollections()
    {
        foreach (var manager in ((ManagersController)Get<IManagerController>()).All)
        {
            Note($"{manager.ID} level", manager.Level);
            Note($"{manager.ID} cards", manager.CardsCollected);
        }
        foreach (var tree in ((TreeController)Get<ITrees>()).All)
        {
            Note($"{tree.ID} level", tree.Level);
            Note($"{tree.ID} cards", tree.Cards);
        }
        foreach (var blueprint in Blueprints())
        {
            Note($"{blueprint.ID} level", blueprint.Snapshot.Level);
            Note($"{blueprint.ID} fragments", blueprint.FragmentsOwned);
        }
        Note("fountains", Fountains().Count(Get<IParkDecoration>().IsDecorationPurchased));
        Note("office pieces", ((PlayerOfficeController)Get<IPlayerOfficeInventory>()).Collection.Modules.Count);
        foreach (string offer in Get<IShop>().Data.Offers.Keys) Note($"{offer} held", Get<IOffersCollector>().GetStackCount(offer));
    }

    private void CountClaims()
    {
        Note("pig bank", Get<IPigBank>().Collected);
        // The flag is turned round: a pack still waiting gives 0 and leaves no entry, a taken one
        // gives 1.
        Note("free crystals taken", Get<IShop>().Family<CrystalPackFamily>().IsFreePackReady ? 0 : 1);
        Note("cases taken", DeliveryCases().Count(static id => !Delivery.IsAvailable(id)));
        foreach (var kind in (SideOfferType[])[SideOfferType.SpeedUp, SideOfferType.SuddenSale])
            Note($"{kind} for crystals", Get<ISideOffers>().GetOfferTimer(kind).DoubleTimeUsed ? 1 : 0);
        Note("level of the pass", Get<IBattlePass>().Season.Level);
        Note("points of the pass", Get<IBattlePass>().Season.Points);
        Note("rewards of the pass", Get<IBattlePass>().Track.Levels.Count(static level => level.TakenFree));
        // Noted the other way about: an entry stands for a task whose reward is not yet claimed,
        // finished or not, and claiming it makes the name disappear.
        foreach (var task in Get<ITaskBehaviour>().GetAllTasks())
            if (task is { TaskStatus: not Game.TaskStatus.RewardClaimed }) Note($"task {task.TaskNumber} unclaimed", 1);
    }

    private void Note(string name, double count)
    {
        // A name noted twice keeps its last non-zero count; a later zero does not erase it.
        if (count != 0) _counts[name] = count;
    }

    /// <summary>
    /// Asked for anew at each use, since every new scene has new controllers.
    /// </summary>
    internal static SpecialDeliveryController Delivery => (SpecialDeliveryController)Get<ISpecialDelivery>();

    internal static IEnumerable<string> DeliveryCases() =>
        Get<IShop>().Data.Offers.Where(static offer => offer.AmountType == PurchaseAmountType.Case).Select(static offer => offer.ItemID);

    /// <summary>
    /// Empty while the workshop has no house.
    /// </summary>
    internal static IEnumerable<Blueprint> Blueprints() => ((WorkshopController)Get<IWorkshop>()).House?.Blueprints.All ?? [];

    /// <summary>
    /// Index 0 is left out: with a Count of 5 the indices are 1 to 4.
    /// </summary>
    internal static IEnumerable<string> Fountains() => Enumerable.Range(1, ParkDecorations.Count - 1).Select(ParkDecorations.IdOf);

    internal static IEnumerable<ITransportsController> Fleets() => All<ITransportsController>().Where(static fleet => fleet.IsInCity);

    /// <summary>
    /// Pairs each kind with its line numbers from 0 and leaves out lines without a manufacturer: of
    /// three lines with only the first two filled, 0 and 1 remain.
    /// </summary>
    internal static IEnumerable<(IPurchaseManufacturer Kind, int Line)> Machines() =>
        from kind in All<IPurchaseManufacturer>()
        from line in Enumerable.Range(0, MachinePlan.CountOf(kind.ManufacturingType))
        where kind.Manufacturer(line) is not null
        select (kind, line);
}
