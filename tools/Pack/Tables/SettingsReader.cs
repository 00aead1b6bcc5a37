using System.Reflection;

namespace Velmora.Pack;

/// <summary>Makes the one row of a settings sheet, which has a line for every setting: its group, its name and its value.</summary>
internal sealed class SettingsReader(Sheet sheet, Faults faults)
{
    private const string Group = "Group", Setting = "Setting", Value = "Value";

    /// <summary>Which class each group of settings fills; null for tables of other kinds.</summary>
    public static IReadOnlyDictionary<string, Type>? GroupsOf(Type row) =>
        row.GetProperty("RowTypes", BindingFlags.Public | BindingFlags.Static)?.GetValue(null) as IReadOnlyDictionary<string, Type>;

    public object Read(Type row)
    {
        sheet.CheckColumns([Group, Setting, Value]);
        object made = Activator.CreateInstance(row)!;
        var unread = sheet.Lines.ToList();
        foreach (var (name, type) in GroupsOf(row)!)
        {
            object group = row.GetFields().First(member => member.FieldType == type).GetValue(made)!;
            var lines = new Dictionary<string, int>();
            faults.Remember(group, sheet.Path, lines.GetValueOrDefault);
            foreach (var setting in Column.Of(type))
            {
                if (unread.Find(line => sheet.Cell(line, Group) == name && sheet.Cell(line, Setting) == setting.Name) is not { } line)
                {
                    faults.Add(sheet.Path, 1, $"{name} lacks its setting {setting.Name}.");
                    continue;
                }
                unread.Remove(line);
                lines[setting.Name] = line.Number;
                if (sheet.Value(line, Value, setting.Type) is { } value) setting.Set(group, value);
            }
        }
        foreach (var line in unread) faults.Add(sheet.Path, line.Number, "There is no such setting, or it stands further up as well.");
        return made;
    }
}
