using System.Collections;
using System.Reflection;

namespace Velmora.Engine;

/// <summary>Deep copies of object trees, by the fields marked with <see cref="SceneDataAttribute"/>.</summary>
internal sealed class Copying
{
    private const BindingFlags Declared = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;
    private static readonly Dictionary<Type, FieldInfo[]> SceneData = [];

    /// <summary>What lies in the template, and what stands for it in the copy.</summary>
    private readonly Dictionary<object, object> copies = new(ReferenceEqualityComparer.Instance);

    public static SceneObject Copy(SceneObject template, SceneObject? parent)
    {
        var copying = new Copying();
        var copy = copying.Shape(template);
        copying.Fill(template);
        if (parent is not null) copy.SetParent(parent);
        else
        {
            copy.EnterScene(Scenes.Active);
            Awakening.Update(copy);
        }
        return copy;
    }

    /// <summary>Objects and empty components first, so that references can point at them.</summary>
    private SceneObject Shape(SceneObject template)
    {
        var copy = template.Pose is UiRect ? SceneObject.Ui(template.Name) : new SceneObject(template.Name);
        copy.Layer = template.Layer;
        copy.SetActive(template.ActiveSelf);
        copy.Pose.TakeOver(template.Pose);
        copies[template] = copy;
        copies[template.Pose] = copy.Pose;
        foreach (var component in template.Components)
            copies[component] = copy.Add((Component)Activator.CreateInstance(component.GetType(), nonPublic: true)!);
        foreach (var child in template.Children) Shape(child).SetParent(copy);
        return copy;
    }

    private void Fill(SceneObject template)
    {
        foreach (var component in template.Components) Fill(component, copies[component]);
        foreach (var child in template.Children) Fill(child);
    }

    private void Fill(object from, object to)
    {
        foreach (var field in FieldsOf(from.GetType())) field.SetValue(to, ValueInCopy(field.GetValue(from)));
    }

    private object? ValueInCopy(object? value)
    {
        if (value is null or string or ValueType) return value;
        if (copies.TryGetValue(value, out var copy)) return copy;
        if (value is Array array)
        {
            var made = (Array)array.Clone();
            if (!array.GetType().GetElementType()!.IsPrimitive)
                for (int i = 0; i < made.Length; i++) made.SetValue(ValueInCopy(array.GetValue(i)), i);
            return made;
        }
        if (value is IList list && value.GetType().IsGenericType)
        {
            var made = (IList)Activator.CreateInstance(value.GetType())!;
            foreach (object? item in list) made.Add(ValueInCopy(item));
            return made;
        }
        if (value.GetType().IsDefined(typeof(SceneDataAttribute), false))
        {
            object made = Activator.CreateInstance(value.GetType(), nonPublic: true)!;
            copies[value] = made;
            Fill(value, made);
            return made;
        }
        return value;
    }

    private static FieldInfo[] FieldsOf(Type type)
    {
        if (SceneData.TryGetValue(type, out var fields)) return fields;
        var found = new List<FieldInfo>();
        for (var at = type; at is not null && at != typeof(object); at = at.BaseType)
        {
            bool whole = at.IsDefined(typeof(SceneDataAttribute), false);
            found.AddRange(at.GetFields(Declared).Where(field => whole || field.IsDefined(typeof(SceneDataAttribute), false)));
        }
        return SceneData[type] = [.. found];
    }
}
