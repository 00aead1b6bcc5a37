/*
 * Copies fields between objects and the stream by reflection, writing them in the order of Members
 * and reading them in the order of the stream's own layout.
 */
using System.Reflection;
using System.Runtime.CompilerServices;

namespace Velmora.Records;

/// <summary>Classes, structures and enumerations whose members are their fields.</summary>
internal sealed class RecordShape(Type type, ClassName name, FieldInfo[] fields) : ClassShape(type, name)
{
    protected override void WriteMembers(RecordWriter writer, object value)
    {
        for (int i = 0; i < fields.Length; i++) Members[i].Shape.Write(writer, fields[i].GetValue(value));
    }

    /// <summary>No constructor runs: what the stream lacks is zero, false or null.</summary>
    [MethodImpl(Often.AtStart)]
    public override object Make(RecordReader reader, RecordLayout layout)
    {
        // A structure comes as a box, and the fields are set inside that same box.
        object made = RuntimeHelpers.GetUninitializedObject(Type);
        for (int i = 0; i < layout.Targets.Length; i++)
        {
            var value = layout.Values[i];
            // A negative target is a member this type does not have; its data must still be passed
            // over, or the next member would be read from the wrong place.
            if (layout.Targets[i] is not (>= 0 and var target)) reader.Map.SkipMember(value);
            else if (value is not null) value.ReadInto(fields[target], made, reader);
            else fields[target].SetValue(made, Members[target].Shape.Read(reader));
        }
        return made;
    }
}
