/*
 * Packs the game's tables from edited copies of its sheets and checks what comes out. xUnit makes
 * a new instance for each case, so each has two temporary folders of its own: the constructor
 * fills one with the sheets, Change alters the copy there, and GameTables.Pack writes into the
 * other. A good change is read back through a started host; a broken one must stop the packing
 * with a message that tells the fault.
 */
using System.Runtime.CompilerServices;
using System.Text.RegularExpressions;
using Velmora.Engine;
using Velmora.Game;
using Velmora.Pack;

namespace Velmora.Content.Tests;

public sealed class TableTests : IDisposable
{
    private readonly string _tables = Directory.CreateTempSubdirectory("velmora-tables-").FullName;
    private readonly string _content = Directory.CreateTempSubdirectory("velmora-content-").FullName;

    public TableTests()
    {
        // File.Copy makes no folders, so this one must exist before the sheets in it are copied. A
        // sheet in another subfolder would need its own line here.
        Directory.CreateDirectory(Path.Combine(_tables, "texts"));
        foreach (string sheet in Directory.GetFiles(SheetsOfTheGame(), "*.csv", SearchOption.AllDirectories))
            File.Copy(sheet, Path.Combine(_tables, Path.GetRelativePath(SheetsOfTheGame(), sheet)));
    }

    public void Dispose()
    {
        Directory.Delete(_tables, recursive: true);
        Directory.Delete(_content, recursive: true);
    }

    [Fact]
    public void A_price_changed_in_a_sheet_is_the_price_at_the_next_start()
    {
        Change("BerryFieldsData", @"Field2,\d+,", "Field2,1234,");
        GameTables.Pack(_tables, new ContentFolder(_content));
        // Disposed at the end of the test, and so before Dispose deletes the content folder it was
        // started with.
        using var host = new TestHost(new HostOptions { ContentFolder = _content });
        Assert.Equal(1234, GameDataBase.Load<GameData>(GameDataBase.GameDataID).Get<BerryFieldsData>("Field2").Price);
    }

    /// <summary>
    /// A row holds a sheet, a pattern, its replacement and a part of the expected message. The
    /// number in brackets is the line, with the header as 1, so Field2 is found on 3. A pattern
    /// that begins with a line break is tied to the start of a row, and $1 puts back the cells it
    /// caught.
    /// </summary>
    [Theory]
    [InlineData("BerryFieldsData", @"Field2,\d+,", "Field2,25oo,", "BerryFieldsData.csv(3): error: Price: \"25oo\"")]
    [InlineData("BerryFieldsData", ",Price,", ",Cost,", "BerryFieldsData.csv(1): error: Nothing is called \"Cost\"")]
    [InlineData("BerryFieldsData", "Field2,", "Field1,", "BerryFieldsData.csv(3): error: Field1: There is such a row")]
    [InlineData("BerryFieldsData", @"Field2,\d+,", "Field2,\"2500,", "BerryFieldsData.csv(3): error: A quote is open")]
    [InlineData("BerryFieldsData", @"Field3,\d+,", "Field3,15000000,",
        "BerryFieldsData.csv(4): error: Price: It is more than 1000 times the one before")]
    [InlineData("BasicGameData", "Investor,MinMod,", "Investor,MinMood,", "BasicGameData.csv(1): error: Investor lacks its setting MinMod")]
    [InlineData("BasicGameData", @"Investor,MinMod,[\d.]+", "Investor,MinMod,50", "BasicGameData.csv(35): error: MaxMod: It is below")]
    [InlineData("BuildingsData", @"(syrup2,\d+,\d+),\d+,", "$1,10,", "BuildingsData.csv(3): error: BaseManufactureTime")]
    [InlineData("FieldWorkerData", "\n,7,", "\n,8,", "FieldWorkerData.csv(8): error: Level: 8 stands where 7 belongs")]
    [InlineData("OrderProductData", "\n25,1,0.005,", "\n25,1,0.2,", "OrderProductData.csv(2): error: Product1CountChance: From here on")]
    [InlineData("OrderProductData", "\n60,", "\n600,", "OrderProductData.csv(1): error: Capacity: The warehouse can grow to 60")]
    [InlineData("LocationsData", "PremiumLootbox/BasePrint", "PremiumLootbox/BestPrint",
        "LocationsData.csv(4): error: Rewards: There is no \"BestPrint\"")]
    [InlineData("BattlePassRewardsData", @"\n1,\w+,", "\n1,Harp,",
        "BattlePassRewardsData.csv(2): error: FreeName: There is no reward called \"Harp\"")]
    [InlineData("CascadeOffersData", ",ADS.Skip,", ",ADS.Skipp,",
        "CascadeOffersData.csv(3): error: RewardTypes: There is no reward called \"ADS.Skipp\"")]
    [InlineData("DailyTaskData", @"(WeekPoint,\d+),\w+,", "$1,Coin,", "DailyTaskData.csv(2): error: RewardType2: There is no reward called \"Coin\"")]
    [InlineData("WeeklyTaskData", @"\n1,(\d+,\w+,\d+),\w+,", "\n1,$1,Skip1,",
        "WeeklyTaskData.csv(2): error: RewardType2: There is no reward called \"Skip1\"")]
    [InlineData("SpecialDeliveryPoolData", "BM1/BM2,", "BM1/BM3,", "error: RewardID: There is no reward called \"BM3\"")]
    [InlineData("DiceGameRewardsData", @"\n,1,\w+,", "\n,1,coin,",
        "DiceGameRewardsData.csv(3): error: CommonReward: There is no reward called \"coin\"")]
    [InlineData("StorageBasicData", "SyrupStorage,", "SirupStorage,", "StorageBasicData.csv(1): error: SyrupStorage: This row is missing")]
    [InlineData("texts/common", "days,d,j,", "days,d,,", "common.csv(2): error: French: This text is missing")]
    [InlineData("texts/common", "days,d,j,", "days,d,j,j,", "common.csv(2): error: It has more cells")]
    [InlineData("texts/start", "slogan.loader.UI,", "days,", "start.csv(2): error: days: There is such a row already")]
    public void A_broken_sheet_is_not_packed_and_the_fault_names_its_place(string sheet, string text, string broken, string fault)
    {
        Change(sheet, text, broken);
        var error = Assert.Throws<BrokenSheetsException>(() => GameTables.Pack(_tables, new ContentFolder(_content)));
        Assert.Contains(fault, error.Message);
        // One broken sheet must keep anything from being written, so the packing has to check
        // before it writes.
        Assert.Empty(Directory.GetFileSystemEntries(_content));
    }

    /// <param name="text">A pattern that holds whatever values the designers choose.</param>
    private void Change(string sheet, string text, string other)
    {
        string path = Path.Combine(_tables, sheet + ".csv"), old = File.ReadAllText(path);
        // Without this, a pattern that no longer fits would leave the sheet as it was, and the
        // test would fail later for a reason that is hard to see. Replace then changes each match,
        // not just the first.
        Assert.Matches(text, old);
        File.WriteAllText(path, Regex.Replace(old, text, other));
    }

    /// <summary>
    /// The compiler fills in the path of this source file, so the sheets are found from there and
    /// not from the folder the tests run in. The sources must still be at that path.
    /// </summary>
    private static string SheetsOfTheGame([CallerFilePath] string here = "") => Path.Combine(Path.GetDirectoryName(here)!, "../../tables");
}
