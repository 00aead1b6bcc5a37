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

    private readonly string _restored;
    private readonly DataBaseController _db;
    private readonly DbValue<int> _number;
    private readonly DbValue<double> _money;
    private readonly DbValue<PigBankSnapshot> _bank;
    private readonly DbValue<TransportSnapshots> _fleet;

    public SavingProgram(string folder)
    {
        Host.ResetStatics();
        Host.Start(new HostOptions { DataFolder = folder });
        _restored = Path.Combine(folder, "restored");
        _db = new DataBaseController(CityEventType.None);
        _number = new(_db, "number", 0, SaveType.CityIndependent);
        _money = new(_db, "money", 0, SaveType.CityIndependent);
        _bank = new(_db, "bank", new(), SaveType.CityIndependent);
        _fleet = new(_db, "fleet", new() { Snapshots = SaveSamples.Fleets.First().Value.Snapshots }, SaveType.CityIndependent);
    }

    /// <summary>What is saved, in the order of saving.</summary>
    public int[] Saved => [_number.Value, (int)_money.Value, _bank.Value.Collected, _fleet.Value.Level];

    /// <summary>No file of the save that is replaced as a whole comes from another time than the others.</summary>
    public bool IsRestoredWhole()
    {
        new SaveSystem(_restored, _restored).Dispose();
        string[] texts = Directory.Exists(_restored) ? [.. Directory.GetFiles(_restored, "*.sa").Select(File.ReadAllText)] : [];
        return texts.Length is 0 or RestoredFiles && texts.Distinct().Count() <= 1;
    }

    public void Dispose() => _db.Dispose();

    public void SaveForEver()
    {
        GameScenes.Register();
        Host.Frame(0);
        for (int i = _number.Value + 1; ; i++)
        {
            _number.Save(i);
            _money.Save(i);
            _bank.Value.Collected = i;
            _bank.Save();
            _fleet.Value.Level = i;
            _fleet.Save();
            if (i % 3 == 0) _db.Flush();
            Host.Frame(0);
            // Otherwise the next step may come while this one is being written.
            if (i % 2 == 0) Tell(i);
            if (i % 10 == 0) SaveSystem.SaveUnzipAndUnbox(Pack(i), _restored, withZip: true);
        }
    }

    private static void Tell(int saved)
    {
        DiskWork.Await();
        Console.WriteLine(saved);
    }

    private byte[] Pack(int number)
    {
        string source = Directory.CreateDirectory(_restored + ".source").FullName;
        for (int i = 0; i < RestoredFiles; i++) File.WriteAllText(Path.Combine(source, $"s{i}.sa"), $"{number}");
        return new SaveSystem(source, source).SaveBoxAndZip();
    }
}
