using System.Collections;
using System.Formats.Nrbf;
using System.Runtime.CompilerServices;
using System.Text.RegularExpressions;
using Velmora.Records;

namespace Velmora.Game.Tests;

public class SavedFormTests
{
    /// <summary>
    /// What players have saved must be read for ever. When this fails, a class, a name or a type in the files has changed. New members
    /// are fine: older files read as zero or null there. Everything else needs a way for the old files. Then take over what the test wrote.
    /// </summary>
    [Fact]
    public void Saves_keep_their_form()
    {
        var forms = new SortedDictionary<string, string>(StringComparer.Ordinal);
        foreach (var type in SavedValueTypes.All)
        {
            var root = (ClassRecord)NrbfDecoder.Decode(new MemoryStream(Full.Write(Saved(type))));
            Describe(((SZArrayRecord<SerializationRecord>)root.GetArrayRecord("KeyValuePairs")!).GetArray()[0]!, forms);
        }

        string known = Path.Combine(Folder(), "saved-forms.txt"), written = known + ".now";
        var own = forms.Where(form => !form.Key.StartsWith("System.", StringComparison.Ordinal));
        File.WriteAllLines(written, own.Select(form => $"{form.Key}: {form.Value}"));
        Assert.Equal(File.ReadAllText(known), File.ReadAllText(written));
        File.Delete(written);
    }

    [Fact]
    public void Every_saved_record_is_read_as_it_was_written()
    {
        foreach (var type in SavedValueTypes.All)
        {
            byte[] written = Full.Write(Saved(type));
            Assert.Equal(written, Full.Write(Read(type, written)));
        }
    }

    private static IDictionary Saved(Type type)
    {
        var saved = (IDictionary)Activator.CreateInstance(typeof(Dictionary<,>).MakeGenericType(typeof(string), type))!;
        saved.Add("key", Full.Make(type));
        return saved;
    }

    private static object Read(Type type, byte[] content)
    {
        var saved = typeof(Dictionary<,>).MakeGenericType(typeof(string), type);
        return typeof(RecordFormat).GetMethod(nameof(RecordFormat.ReadSaved))!.MakeGenericMethod(saved).Invoke(StoredTypes.Format, [content])!;
    }

    /// <summary>One line for each class with the names and types of its members.</summary>
    private static void Describe(SerializationRecord record, SortedDictionary<string, string> forms)
    {
        if (record is ClassRecord owner)
        {
            var members = owner.MemberNames.Select(name => (Name: name, Value: owner.GetRawValue(name))).ToList();
            forms[NameOf(owner)] = string.Join(", ", members.Select(member => $"{member.Name} {NameOf(member.Value)}"));
            foreach (var member in members)
                if (member.Value is SerializationRecord inner) Describe(inner, forms);
        }
        else if (record is SZArrayRecord<SerializationRecord> array)
        {
            foreach (var element in array.GetArray())
                if (element is not null) Describe(element, forms);
        }
    }

    /// <summary>Without the assemblies.</summary>
    private static string NameOf(object? value) =>
        value is SerializationRecord record ? Regex.Replace(record.TypeName.FullName, @", (mscorlib|Velmora)[^\[\]]*", "") : value!.GetType().Name;

    private static string Folder([CallerFilePath] string here = "") => Path.GetDirectoryName(here)!;
}
