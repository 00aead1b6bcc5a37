using System.Numerics;
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>All fields as they are seen, and the money that rises over them.</summary>
public sealed class FieldsView : Component
{
    /// <summary>By the numbers of the fields.</summary>
    public IReadOnlyList<FieldView> Fields => [];

    /// <summary>Where new workers come from.</summary>
    public Pose WorkerBase => Pose;

    /// <summary>Seconds between two boxes that a crane puts on a truck.</summary>
    public float LoadeCraneRate => 1.9f;

    /// <summary>Seconds that a bush takes while the first lesson runs.</summary>
    public float PickersTutorialSpeed => 8;

    /// <summary>Shows a field as bought.</summary>
    public void AddField(int fieldId) { }

    public BushView GetBushView(int fieldId, int bushId) => Fields[fieldId].GetBush(bushId);

    /// <summary>One more box in the field's storage.</summary>
    public void AddBoxesToStorage(int fieldId) { }

    public void EnableMoneyEffect(double amount, Vector3 position) { }
}
