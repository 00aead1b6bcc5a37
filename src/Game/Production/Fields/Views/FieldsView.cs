using System.Numerics;
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>All fields as they are seen, and the money that rises over them.</summary>
public sealed partial class FieldsView : Component
{
    [SceneData] private List<FieldView> _fields = [];
    [SceneData] private Pose _workerBase = null!;
    [SceneData] private MoneyEffectBase _textMoney = null!;
    [SceneData] private int _effectPoolSize = 10;
    [SceneData] private CityAudioSource _audioSource = null!;

    /// <summary>The one that was used longest ago comes first.</summary>
    private readonly Queue<MoneyEffectBase> _effectInstanceQueue = [];

    /// <summary>By the numbers of the fields.</summary>
    public IReadOnlyList<FieldView> Fields => _fields;

    /// <summary>Where new workers come from.</summary>
    public Pose WorkerBase => _workerBase;

    /// <summary>Seconds between two boxes that a crane puts on a truck.</summary>
    [field: SceneData] public float LoadeCraneRate { get; private set; } = 1.9f;

    /// <summary>Seconds that a bush takes while the first lesson runs.</summary>
    [field: SceneData] public float PickersTutorialSpeed { get; private set; } = 8;

    /// <summary>Shows a field as bought.</summary>
    public void AddField(int fieldId) => _fields[fieldId].SetFieldBought(true);

    public BushView GetBushView(int fieldId, int bushId) => _fields[fieldId].GetBush(bushId);

    /// <summary>One more box in the field's storage.</summary>
    public void AddBoxesToStorage(int fieldId) => _fields[fieldId].AddBoxes();

    public void EnableMoneyEffect(double amount, Vector3 position)
    {
        var effect = _effectInstanceQueue.Dequeue();
        effect.Pose.Position = position with { Y = effect.Pose.Position.Y };
        effect.EnableMoneyEffect(amount);
        _effectInstanceQueue.Enqueue(effect);
        AudioController.CallTriggerAt(AudioController.CashGainTrigger, _audioSource);
    }

    protected override void OnCreate()
    {
        foreach (var field in _fields) field.SetFieldBought(false);
        _effectInstanceQueue.Enqueue(_textMoney);
        while (_effectInstanceQueue.Count < _effectPoolSize) _effectInstanceQueue.Enqueue(SceneObject.Copy(_textMoney, Object));
        ViewHolder.AddView(this, 0);
    }
}
