using Velmora.Engine;
using Velmora.Game;

namespace Velmora.Bench;

/// <summary>
/// A small program that saves the numbers from 1 on, each as one step in several kinds of files, and tells whenever one has arrived. Now and
/// then it has the disk itself hold everything.
/// </summary>
internal sealed class SavingProgram : IDisposable
{
    /// <summary>Files of a save that is replaced as a whole now and then.</summary>
    private const int RestoredFiles = 8;

    private readonly string restored;
    private readonly DataBaseController db;
    private readonly DbValue<int> number;
    private readonly DbValue<double> money;
    private readonly DbValue<PigBankSnapshot> bank;
    private readonly DbValue<TransportSnapshots> fleet;

    public SavingProgram(string folder)
    {
        Host.ResetStatics();
        Host.Start(new HostOptions { DataFolder = folder });
        restored = Path.Combine(folder, "restored");
        db = new DataBaseController(CityEventType.None);
        number = new(db, "number", 0, SaveType.CityIndependent);
        money = new(db, "money", 0, SaveType.CityIndependent);
        bank = new(db, "bank", new(), SaveType.CityIndependent);
        fleet = new(db, "fleet", new() { Snapshots = SaveSamples.Fleets.First().Value.Snapshots }, SaveType.CityIndependent);
    }

    /// <summary>What is saved, in the order of saving.</summary>
    public int[] Saved => [number.Value, (int)money.Value, bank.Value.Collected, fleet.Value.Level];

    /// <summary>No file of the save that is replaced as a whole comes from another time than the others.</summary>
    public bool IsRestoredWhole()
    {
        new SaveSystem(restored, restored).Dispose();
        string[] texts = Directory.Exists(restored) ? [.. Directory.GetFiles(restored, "*.sa").Select(File.ReadAllText)] : [];
        return texts.Length is 0 or RestoredFiles && texts.Distinct().Count() <= 1;
    }

    public void Dispose() => db.Dispose();

    public void SaveForEver()
    {
        GameScenes.Register();
        Host.Frame(0);
        for (int i = number.Value + 1; ; i++)
        {
            number.Save(i);
            money.Save(i);
            bank.Value.Collected = i;
            bank.Save();
            fleet.Value.Level = i;
            fleet.Save();
            if (i % 3 == 0) db.Flush();
            Host.Frame(0);
            // Otherwise the next step may come while this one is being written.
            if (i % 2 == 0) Tell(i);
            if (i % 10 == 0) SaveSystem.SaveUnzipAndUnbox(Pack(i), restored, withZip: true);
        }
    }

    private static void Tell(int saved)
    {
        DiskWork.Await();
        Console.WriteLine(saved);
    }

    private byte[] Pack(int number)
    {
        string source = Directory.CreateDirectory(restored + ".source").FullName;
        for (int i = 0; i < RestoredFiles; i++) File.WriteAllText(Path.Combine(source, $"s{i}.sa"), $"{number}");
        return new SaveSystem(source, source).SaveBoxAndZip();
    }
}
