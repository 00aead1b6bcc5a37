using System.Collections;
using System.Reflection;
using System.Runtime.CompilerServices;

namespace Velmora.Engine;

/// <summary>One deep copy of an object tree, by the fields marked with <see cref="SceneDataAttribute"/>.</summary>
internal sealed class Copying
{
    private const BindingFlags Declared = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;
    private static readonly Dictionary<Type, FieldInfo[]> Fields = [];

    /// <summary>What lies in the template, and what stands for it in the copy.</summary>
    private readonly Dictionary<object, object> _copies = new(ReferenceEqualityComparer.Instance);

    public SceneObject Copy(SceneObject template, SceneObject? parent)
    {
        var copy = Shape(template);
        Fill(template);
        copy.SetParent(parent);
        return copy;
    }

    public T CopyOf<T>(T original) where T : class => (T)_copies[original];

    /// <summary>Objects and empty components first, so that references can point at them.</summary>
    private SceneObject Shape(SceneObject template)
    {
        var copy = template.Pose is UiRect ? SceneObject.Ui(template.Name) : new SceneObject(template.Name);
        copy.Layer = template.Layer;
        copy.SetActive(template.ActiveSelf);
        copy.Pose.TakeOver(template.Pose);
        _copies[template] = copy;
        _copies[template.Pose] = copy.Pose;
        foreach (var component in template.Components)
            _copies[component] = copy.Add((Component)Activator.CreateInstance(component.GetType(), nonPublic: true)!);
        foreach (var child in template.Children) Shape(child).SetParent(copy);
        return copy;
    }

    private void Fill(SceneObject template)
    {
        foreach (var component in template.Components) Fill(component, _copies[component]);
        foreach (var child in template.Children) Fill(child);
    }

    private void Fill(object from, object to)
    {
        foreach (var field in SceneDataOf(from.GetType())) field.SetValue(to, ValueInCopy(field.GetValue(from)));
    }

    /// <summary>
    /// What lies in the template is replaced by its copy, also inside collections, tuples and the game's own marked classes;
    /// everything else is shared.
    /// </summary>
    private object? ValueInCopy(object? value)
    {
        if (value is null or string) return value;
        if (_copies.TryGetValue(value, out object? copy)) return copy;
        var type = value.GetType();
        if (value is Array { Rank: 1 } array)
        {
            var made = (Array)array.Clone();
            if (MayRefer(type.GetElementType()!))
                for (int i = 0; i < made.Length; i++) made.SetValue(ValueInCopy(array.GetValue(i)), i);
            return made;
        }
        if (value is IList list and not Array)
        {
            var made = (IList)Activator.CreateInstance(type)!;
            foreach (object? item in list) made.Add(ValueInCopy(item));
            return made;
        }
        if (value is IDictionary dictionary)
        {
            var made = (IDictionary)Activator.CreateInstance(type)!;
            foreach (DictionaryEntry entry in dictionary) made.Add(ValueInCopy(entry.Key)!, ValueInCopy(entry.Value));
            return made;
        }
        if (type.IsValueType)
        {
            object made = RuntimeHelpers.GetObjectValue(value);
            Fill(value, made);
            return made;
        }
        if (type.IsDefined(typeof(SceneDataAttribute), false))
        {
            object made = Activator.CreateInstance(type, nonPublic: true)!;
            _copies[value] = made;
            Fill(value, made);
            return made;
        }
        return value;
    }

    /// <summary>
    /// The marked fields of a class and its bases, all fields of a marked class, and of a plain value those that may refer to something.
    /// </summary>
    private static FieldInfo[] SceneDataOf(Type type)
    {
        if (Fields.TryGetValue(type, out var known)) return known;
        var found = new List<FieldInfo>();
        for (var at = type; at is not null && at != typeof(object); at = at.BaseType)
        {
            bool whole = at.IsDefined(typeof(SceneDataAttribute), false);
            found.AddRange(at.GetFields(Declared).Where(field =>
                at.IsValueType ? MayRefer(field.FieldType) : whole || field.IsDefined(typeof(SceneDataAttribute), false)));
        }
        return Fields[type] = [.. found];
    }

    private static bool MayRefer(Type type) =>
        type != typeof(string) && !type.IsPrimitive && !type.IsEnum && (!type.IsValueType || SceneDataOf(type).Length > 0);
}
