/*
 * DbValue ties one value to a key in the save, and these tests pin down the key for each scope,
 * the use of the default and the moment of writing. Most write through one DataBaseController or
 * DbValue and read back through a new one, so that the result comes from the stored save. The
 * temporary folder gives each test an empty save to begin with.
 */
namespace Velmora.Game.Tests;

public sealed class DbValueTests : IDisposable
{
    private readonly SaveFolder _folder = new();

    public void Dispose() => _folder.Dispose();

    /// <summary>
    /// CityDependent adds the suffix of the running city, and none for CityEventType.None. The
    /// event scopes carry a fixed suffix whatever the city is, and the other two add nothing.
    /// </summary>
    [Theory]
    [InlineData(SaveType.CityDependent, CityEventType.None, "key")]
    [InlineData(SaveType.CityDependent, CityEventType.Asia, "key_Asia")]
    [InlineData(SaveType.CityIndependent, CityEventType.Asia, "key")]
    [InlineData(SaveType.DefaultCity, CityEventType.Asia, "key")]
    [InlineData(SaveType.EventSpaceCity, CityEventType.None, "key_Space")]
    [InlineData(SaveType.EventSkyCity, CityEventType.Asia, "key_Sky")]
    [InlineData(SaveType.EventAsiaCity, CityEventType.None, "key_Asia")]
    [InlineData(SaveType.EventWaterCity, CityEventType.None, "key_Water")]
    public void Each_scope_has_its_own_key_and_a_new_one_is_on_disk_with_its_default(SaveType scope, CityEventType city, string key)
    {
        // Creating the value is enough to write its default. No Save is called.
        _ = new DbValue<int>(new DataBaseController(city), "key", 5, scope);
        Assert.Equal(5, new SaveSystem().GetContainer<int>().GetValue(key));
    }

    [Fact]
    public void A_known_key_ignores_the_default_unless_it_holds_nothing()
    {
        var db = new DataBaseController(CityEventType.None);
        var money = new DbValue<double>(db, "currency.soft", 10, SaveType.CityDependent);
        money.Save(0.5);
        Assert.Equal(0.5, new DbValue<double>(db, "currency.soft", 10, SaveType.CityDependent).Value);
        money.Reset();
        // Reset stores 0 and not the default of 10. The key still exists, so the default passed
        // here is ignored too.
        Assert.Equal(0, new DataBaseController(CityEventType.None).GetValue("currency.soft", 10d, SaveType.CityDependent));

        // For a record, Reset leaves null under the key. That counts as holding nothing, so the
        // next binding with a default puts it in place, and the container holds that very object
        // and not a copy.
        new DbValue<PigBankSnapshot?>(db, "PigBank", new(), SaveType.CityIndependent).Reset();
        Assert.Null(new DbValue<PigBankSnapshot?>(db, "PigBank", null, SaveType.CityIndependent).Value);
        var bank = new DbValue<PigBankSnapshot>(db, "PigBank", new() { Level = 3 }, SaveType.CityIndependent).Value;
        Assert.Equal(3, bank.Level);
        Assert.Same(bank, db.GetContainer<PigBankSnapshot>().GetValue("PigBank"));
    }

    [Fact]
    public void What_a_city_begins_with_is_found_there_and_nowhere_else()
    {
        var money = new DbValue<int>(new DataBaseController(CityEventType.None), "coins", 5, SaveType.CityDependent);
        // Writes 7 under the key of Sky only. The value's own city keeps 5, and Asia, where
        // nothing was stored, answers with the 1 passed as default in CoinsIn.
        money.SaveIn(CityEventType.Sky, 7);
        money.Save();
        int CoinsIn(CityEventType city) => new DataBaseController(city).GetValue("coins", 1, SaveType.CityDependent);
        Assert.Equal((5, 7, 1), (CoinsIn(CityEventType.None), CoinsIn(CityEventType.Sky), CoinsIn(CityEventType.Asia)));
    }

    [Fact]
    public void A_record_changed_in_place_is_written_with_the_next_of_its_kind()
    {
        var db = new DataBaseController(CityEventType.None);
        var ovens = new DbValue<ManufacturerSnapshots>(db, "ovens.snapshots", new(), SaveType.CityDependent);
        var slicing = new DbValue<ManufacturerSnapshots>(db, "slicing.snapshots", new(), SaveType.CityDependent);
        // The record is changed without a Save of its own. Both values are of one type and share a
        // container, so saving slicing writes the ovens as well.
        ovens.Value.Snapshots = [new() { Level = 12 }];
        slicing.Save();

        var read = new DataBaseController(CityEventType.None).GetValue("ovens.snapshots", new ManufacturerSnapshots(), SaveType.CityDependent);
        Assert.Equal(12, read.Snapshots[0].Level);
    }

    [Fact]
    public void An_unknown_scope_binds_nothing() =>
        Assert.Throws<ArgumentOutOfRangeException>(() => new DbValue<int>(new DataBaseController(CityEventType.None), "key", 5, (SaveType)7));
}
