/*
 * A packed save is put in place before the game starts, and what the player then owns is compared
 * with a list of figures kept here as text. Holdings reads both sides: Parse takes the list, and
 * Now takes the running game. Afterwards the game must go on earning.
 */
using System.Runtime.CompilerServices;

namespace Velmora.Game.Tests;

/// <summary>Each file in Earlier is the packed save of a version that has shipped, with the figures that it showed. Never make them anew.</summary>
public sealed class EarlierSavesTests
{
    /// <summary>
    /// Entries are name=value, parted by semicolons. Only the names listed are compared, so
    /// anything else that the game reports goes unchecked.
    /// </summary>
    private const string FieldsOnly =
        "tier=2;coins=251702.5600042343;crystals=120;medals=45;fields=1;pickers=4;pickers level=4;waterers=3;waterers level=2";

    private const string WholeFactory =
        "tier=4;coins=41674854.156231076;crystals=113;medals=40;manager coins=53;"
        + "fields=3;pickers=10;pickers level=19;waterers=8;waterers level=18;"
        + "syrup1 level=250;syrup1 speed=33;syrup2 level=100;Furnace1 level=223;Furnace2 level=200;Furnace2 speed=32;Furnace3 level=75;"
        + "Slicing1 level=150;Slicing2 level=50;Slicing2 speed=11;"
        + "FieldToBoxesDepotTransport=2;FieldToBoxesDepotTransport level=20;TankToPitTransport level=26;WarehouseToExitTransport level=30;"
        + "syrup1.Manager level=4;syrup1.Manager cards=28;syrup2.Manager level=3;syrup2.Manager cards=3;Furnace3.Manager level=4;"
        + "Slicing2.Manager level=3;Transportation.Boxes.Manager level=4;Time.Manager level=2";

    [Theory]
    [InlineData("fields-only", FieldsOnly)]
    [InlineData("whole-factory", WholeFactory)]
    public void A_save_of_an_earlier_version_loads_with_all_it_had_and_earns_on(string name, string had)
    {
        string data = Directory.CreateTempSubdirectory("velmora-test-").FullName;
        Holdings? found = null;
        var setup = new GameSetup
        {
            Host = new() { DataFolder = data, Draw = () => found ??= EntryPoint.GameLoaded ? Holdings.Now() : null }, ContinuesAfter = 3600,
        };
        // The save is replaced as part of the start, before the game reads its own.
        using var game = new GameDriver(setup.AtStart(() => SaveTools.ReplaceSave(File.ReadAllBytes(PathOf(name)))));

        var expected = Holdings.Parse(had);
        Assert.All(expected.Names, thing => Assert.Equal((thing, expected[thing]), (thing, found![thing])));
        game.CloseWindows();
        double money = game.Purse.Money;
        // Figures that load correctly are not enough: production has to bring in money as well.
        game.SkipUntil(() => game.Purse.Money > money);
    }

    /// <summary>
    /// The compiler fills in the path of this source file, so the saves are found beside it and
    /// need not be copied to the output. The tests must therefore run where the sources are.
    /// </summary>
    private static string PathOf(string name, [CallerFilePath] string here = "") =>
        Path.Combine(Path.GetDirectoryName(here)!, "Earlier", name + ".bytes");
}
