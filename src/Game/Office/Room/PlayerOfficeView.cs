using System.Numerics;
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>The office in the town: a room without its front walls, with a model for what stands in each slot, and the pet.</summary>
public sealed class PlayerOfficeView : Component
{
    /// <summary>From there the room fills the width of the screen.</summary>
    public const float Zoom = 49;

    /// <summary>The set whose plain things stand where nothing is equipped.</summary>
    private const string DefaultSet = "Default";

    private const float RoomScale = .72f;

    /// <summary>The camera aims below the floor, so that the car and the garden are seen above the sheet.</summary>
    private static readonly Vector3 Aim = new(0, -5, 0);

    private static readonly AnimatorPlan Romping = new AnimatorPlan().State("romp", new Clip("romp", 3.2).With(Ease.InOut)
        .Y((0, 0), (2.2, 0), (2.4, .5), (2.6, 0), (2.8, .5), (3, 0), (3.2, 0)), loops: true);

    private static readonly AnimatorPlan Waiting = new AnimatorPlan()
        .State("look", FigureClips.Look).To("wave", blend: .2)
        .State("wave", FigureClips.Wave).To("stand", blend: .2)
        .State("stand", FigureClips.Stand).To("look", blend: .2);

    [SceneData] private SceneObject _mainPivot = null!, _characterPivot = null!, _petPivot = null!;

    private readonly Dictionary<PlayerOfficeItemSlotType, (string Set, SceneObject Model)> _equippedModules = [];
    private SceneObject? _equippedPet;

    public Vector3 CameraPosition => MachineCamera.Above(Pose.Position + Aim, Zoom);

    public static void Build(SceneObject place)
    {
        var room = Pivot("room", place, default, 0, RoomScale);
        room.Add(new ModelView { Model = "office/room" });
        place.Add(new PlayerOfficeView
        {
            _mainPivot = room,
            _characterPivot = Pivot("character", room, new(.5f, 1.8f, -5), 35, 1.9f),
            _petPivot = Pivot("pet", room, new(8, 2, 7), 45, 1.5f),
        });
    }

    /// <summary>Shows what is equipped, now and after every change.</summary>
    public void Follow(OfficeCollection office)
    {
        office.Changed += () => Show(office);
        Show(office);
    }

    /// <summary>The set whose model stands in a slot.</summary>
    public string SetIn(PlayerOfficeItemSlotType slot) => _equippedModules[slot].Set;

    public void EquipItem(string setId, PlayerOfficeItemSlotType slot)
    {
        if (!Models.Has(OfficeWords.IconOf(setId + slot))) setId = DefaultSet;
        if (_equippedModules.TryGetValue(slot, out var shown) && shown.Set == setId) return;

        shown.Model?.Destroy();
        string model = OfficeWords.IconOf(setId + slot);
        _equippedModules[slot] = (setId, slot == PlayerOfficeItemSlotType.Character
            ? Figure.Build(model, Waiting, _characterPivot)
            : Place($"{model}.placed", _mainPivot, ModelUse.Standing));
    }

    /// <param name="petId">Null for none.</param>
    public void EquipPet(string? petId)
    {
        string? model = petId is null ? null : OfficeWords.IconOf(petId);
        if (_equippedPet?.Name == model) return;

        _equippedPet?.Destroy();
        _equippedPet = model is null ? null : Place(model, _petPivot, ModelUse.Travelling);
        _equippedPet?.Add(new Animator { Plan = Romping });
    }

    protected override void OnCreate()
    {
        ViewHolder.AddView(this, 0);
        foreach (var slot in OfficeSlots.All) EquipItem(DefaultSet, slot);
    }

    private static SceneObject Pivot(string name, SceneObject parent, Vector3 at, float yaw, float scale)
    {
        var pivot = new SceneObject(name, parent);
        pivot.Pose.LocalPosition = at;
        pivot.Pose.LocalAngles = new Vector3(0, yaw, 0);
        pivot.Pose.LocalScale = new Vector3(scale);
        return pivot;
    }

    private static SceneObject Place(string model, SceneObject pivot, ModelUse use)
    {
        var thing = new SceneObject(model, pivot);
        thing.Add(new ModelView { Model = model, Use = use });
        return thing;
    }

    private void Show(OfficeCollection office)
    {
        foreach (var slot in OfficeSlots.All) EquipItem(office.EquippedIn(slot)?.SetName ?? DefaultSet, slot);
        EquipPet(office.EquippedPet?.ID);
    }
}
