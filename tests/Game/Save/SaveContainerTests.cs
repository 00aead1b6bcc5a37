/*
 * Checks the save containers, one file for each type of value, from their file names to their
 * recovery from damage. Most tests save through one SaveSystem, restart the host so that only the
 * disk counts, change files by hand and read through a new SaveSystem. Recovery draws on the
 * common file save.backup or on a backup beside the single file. SetNewValue is visible to other
 * instances at once, whereas SetValue waits for a save.
 */
namespace Velmora.Game.Tests;

public sealed class SaveContainerTests : IDisposable
{
    private readonly SaveFolder _folder = new();

    public void Dispose() => _folder.Dispose();

    [Theory]
    [InlineData(typeof(int), "sInt32.sa", "sInt-879774331.sa")]
    [InlineData(typeof(bool), "sBoolean.sa", "sBoo873922939.sa")]
    [InlineData(typeof(float), "sSingle.sa", "sSin-875141847.sa")]
    [InlineData(typeof(double), "sDouble.sa", "sDou1126363902.sa")]
    [InlineData(typeof(DateTime), "sDateTime.sa", "sDat2036521186.sa")]
    [InlineData(typeof(string), "sString.sa", "sStr-922431546.sa")]
    [InlineData(typeof(ManagersSnapshot), "sManagersSnapshot.sa", "sMan-2143973981.sa")]
    [InlineData(typeof(List<int>), "sList1[SystemInt32].sa", "sInt-19619285.sa")]
    [InlineData(typeof(Dictionary<string, int>), "sDictionary2[SystemString,SystemInt32].sa", "sInt-1932349532.sa")]
    [InlineData(typeof(Dictionary<string, CrossPromoController.RewardStatus>),
        "sDictionary2[SystemString,ControllersCrossPromoController+RewardStatus].sa", "sCro-12104987.sa")]
    public void Each_type_keeps_its_file_name(Type type, string name, string older)
    {
        // Both names are derived from the type's stored name. A changed result would leave
        // existing saves unfound, so the expected names are written out in full.
        var names = SaveFileNames.Of(StoredTypes.Format.NameOf(type));
        Assert.Equal((name, older), (names.Final, names.Older));
    }

    [Fact]
    public void What_was_saved_is_there_after_a_restart()
    {
        var system = new SaveSystem();
        var money = system.GetContainer<double>();
        money.SetNewValue("currency.soft", 5);
        money.SetValue("currency.soft", 1e12);
        // The 1e12 is still only in this container, so another SaveSystem sees the 5 until
        // SaveThisContainer is called.
        Assert.Equal(5, new SaveSystem().GetContainer<double>().GetValue("currency.soft"));
        money.SaveThisContainer();
        system.GetContainer<ManagersSnapshot>().SetNewValue("managers.snapshot", new() { Snapshots = [new() { ID = "Economist", Level = 4 }] });

        _folder.Host.Restart();
        system = new SaveSystem();
        Assert.Equal(1e12, system.GetContainer<double>().GetValue("currency.soft"));
        Assert.Equal(4, system.GetContainer<ManagersSnapshot>().GetValue("managers.snapshot").GetManagerSnapshot("Economist")!.Level);
        // The same key under another type is another value, since each type has its own container.
        Assert.False(system.GetContainer<int>().Exist("currency.soft"));
    }

    [Theory]
    [InlineData("")]
    [InlineData("no save at all")]
    [InlineData("cut")]
    [InlineData("folder")]
    [InlineData("gone")]
    public void A_file_that_cannot_be_read_is_set_aside_and_its_backup_takes_its_place(string damage)
    {
        // The bool is saved too, to show that recovering one file leaves the values of another as
        // they were.
        string file = _folder.FileOf("sInt32.sa");
        var before = new SaveSystem();
        before.GetContainer<int>().SetNewValue("workshop.stage", 3);
        before.GetContainer<bool>().SetNewValue("park.unlocked", true);
        before.Dispose();
        _folder.Host.Restart();
        byte[] content = File.ReadAllBytes(file);
        File.Delete(file);
        // A folder with content cannot simply be deleted as an empty one could. "cut" drops the
        // last 20 bytes, "gone" leaves nothing in the place, and the other texts become the file's
        // whole content.
        if (damage == "folder") Directory.CreateDirectory(Path.Combine(file, "with something in it"));
        else if (damage == "cut") File.WriteAllBytes(file, content[..^20]);
        else if (damage != "gone") File.WriteAllText(file, damage);

        var after = new SaveSystem();
        Assert.Equal(3, after.GetContainer<int>().GetValue("workshop.stage"));
        Assert.True(after.GetContainer<bool>().GetValue("park.unlocked"));
        Assert.Equal(3, new SaveSystem().GetContainer<int>().GetValue("workshop.stage"));
        // A missing file leaves nothing to set aside and is no error; it is filled from the backup
        // in silence.
        Assert.Equal(damage != "gone", Path.Exists(file + ".damaged"));
        Assert.Equal(damage != "gone", _folder.Errors.Any(line => line.StartsWith("SAVE CONTAINER CREATION EXCEPTION: ", StringComparison.Ordinal)));
        // Read once more from disk alone, to show that the recovered value was not just held in
        // memory.
        _folder.Host.Restart();
        Assert.Equal(3, new SaveSystem().GetContainer<int>().GetValue("workshop.stage"));
    }

    /// <summary>Those had a backup of each file.</summary>
    [Fact]
    public void The_backups_of_earlier_versions_count_until_there_is_a_new_one()
    {
        string file = _folder.FileOf("sInt32.sa"), earlier = file + ".backup";
        using (var before = new SaveSystem()) before.GetContainer<int>().SetNewValue("workshop.stage", 3);
        _folder.Host.Restart();
        // Without the common backup, and with the good file moved to the earlier backup's name,
        // the 3 can come only from that one.
        File.Delete(_folder.FileOf("save.backup"));
        File.Move(file, earlier);
        File.WriteAllText(file, "damaged");

        using (var after = new SaveSystem()) Assert.Equal(3, after.GetContainer<int>().GetValue("workshop.stage"));
        // The earlier backup goes once it has served, so that it cannot later stand in for newer
        // values.
        Assert.False(File.Exists(earlier));
        _folder.Host.Restart();
        // Now both the file and the earlier backup are gone, so the 3 proves that a new backup was
        // written meanwhile.
        File.Delete(file);
        Assert.Equal(3, new SaveSystem().GetContainer<int>().GetValue("workshop.stage"));
    }

    [Fact]
    public void A_garbled_name_of_a_member_is_damage_and_no_reason_to_read_zero()
    {
        string file = _folder.FileOf("sPigBankSnapshot.sa");
        using (var before = new SaveSystem()) before.GetContainer<PigBankSnapshot>().SetNewValue("PigBank", new() { Collected = 70 });
        _folder.Host.Restart();
        byte[] content = File.ReadAllBytes(file);
        // Raises the first letter by one, so Collected becomes Dollected while all lengths stay
        // right. Such a file can still be parsed; if the unknown name were passed over, Collected
        // would read 0 instead of the 70 in the backup.
        content[content.AsSpan().IndexOf("Collected"u8)]++;
        File.WriteAllBytes(file, content);

        Assert.Equal(70, new SaveSystem().GetContainer<PigBankSnapshot>().GetValue("PigBank").Collected);
    }

    [Fact]
    public void Without_a_readable_version_a_container_begins_empty_and_harms_no_other()
    {
        Directory.CreateDirectory(_folder.Path);
        File.WriteAllText(_folder.FileOf("sInt32.sa"), "damaged");
        File.WriteAllText(_folder.FileOf("sInt32.sa.backup"), "damaged too");
        // This content is no save either, but only the int container is asked for, so the file
        // must stay untouched.
        File.WriteAllText(_folder.FileOf("sBoolean.sa"), "not looked at");

        var numbers = new SaveSystem().GetContainer<int>();
        Assert.False(numbers.Exist("workshop.stage"));
        // The empty container has to be usable: the new value is written over the damaged file and
        // read back.
        numbers.SetNewValue("workshop.stage", 1);

        Assert.Equal(1, new SaveSystem().GetContainer<int>().GetValue("workshop.stage"));
        Assert.Equal("not looked at", File.ReadAllText(_folder.FileOf("sBoolean.sa")));
    }

    [Fact]
    public void A_file_that_cannot_be_written_stops_nothing_and_is_written_next_time()
    {
        var system = new SaveSystem();
        var numbers = system.GetContainer<int>();
        numbers.SetNewValue("a", 1);
        system.Dispose();
        // From here a file bears the folder's name, so the folder cannot be made and writing
        // fails.
        Directory.Delete(_folder.Path, recursive: true);
        File.WriteAllText(_folder.Path, "in the way of the folder");

        numbers.SetValue("a", 2);
        numbers.SaveThisContainer();
        system.Dispose();
        // Saving and disposing together leave a single error line, and neither throws.
        Assert.Single(_folder.Errors, line => line.StartsWith("ERROR ON SAVE: ", StringComparison.Ordinal));

        File.Delete(_folder.Path);
        // The refused value is still waiting in the container, so disposing again writes the 2
        // once the way is free.
        system.Dispose();
        _folder.Host.Restart();
        Assert.Equal(2, new SaveSystem().GetContainer<int>().GetValue("a"));
    }

    [Fact]
    public void Files_from_former_names_and_folders_are_taken_over()
    {
        new SaveSystem().GetContainer<int>().SetNewValue("version", 7);
        new SaveSystem().GetContainer<List<int>>().SetNewValue("tasks", [1, 2]);
        _folder.Host.Restart();
        Directory.CreateDirectory(_folder.OldPath);
        // One file goes to the old folder under its older name, the other stays in the present
        // folder under a former name; both must be found.
        File.Move(_folder.FileOf("sInt32.sa"), Path.Combine(_folder.OldPath, "sInt-879774331.sa"));
        File.Move(_folder.FileOf("sList1[SystemInt32].sa"), _folder.FileOf("sInt32].sa"));

        Assert.Equal(7, new SaveSystem().GetContainer<int>().GetValue("version"));
        Assert.Equal([1, 2], new SaveSystem().GetContainer<List<int>>().GetValue("tasks"));
        // The file in the old folder is only copied from, while the one in the present folder is
        // gone after its takeover.
        Assert.True(File.Exists(Path.Combine(_folder.OldPath, "sInt-879774331.sa")));
        Assert.False(File.Exists(_folder.FileOf("sInt32].sa")));
    }

    [Fact]
    public void A_type_that_is_not_listed_is_not_saved() => Assert.Throws<NotSupportedException>(() => new SaveSystem().GetContainer<long>());

    [Fact]
    public void Wiping_empties_also_what_another_scene_has_saved()
    {
        var system = new SaveSystem();
        system.GetContainer<int>().SetNewValue("a", 1);
        new SaveSystem().GetContainer<bool>().SetNewValue("b", true);
        // The bool was saved through another instance, so wiping has to reach beyond the
        // containers this one has opened.
        system.Wipe();

        Assert.False(new SaveSystem().GetContainer<int>().Exist("a"));
        Assert.False(new SaveSystem().GetContainer<bool>().Exist("b"));
    }
}
