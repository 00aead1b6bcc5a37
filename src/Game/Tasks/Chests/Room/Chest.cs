using System.Numerics;
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>The chest with its two locks, and the belt before it that carries the prize.</summary>
public sealed partial class Chest : Component
{
    private const string Delivery = "Delivery", Upgrading = "Upgrade", Opening = "Open", Cheer = "cheer";

    /// <summary>Where the box stands before the chest and beside it, and its speed between them, in the belt's own measure.</summary>
    private const float HolderStart = -.5f, HolderEnd = 3.5f, ConveyorSpeed = 3;

    private Animator _animator = null!, _keeper = null!;
    private SceneObject[] _keys = [];
    private Pose _lootboxHolder = null!, _slats = null!;
    private ModelView _lootbox = null!;
    private ParticleEmitter _sparks = null!, _coins = null!;
    private LootboxesType _nextBox;
    private int _conveyorSpeedSign;

    public bool IsAnimating { get; private set; }

    public Listeners KeyInserted { get; } = new();

    public Listeners Opened { get; } = new();

    /// <summary>In the world; the keys count from 1.</summary>
    public Vector3 GetKeyPlace(int key) => _keys[key - 1].Pose.Position;

    public void ResetChest()
    {
        (IsAnimating, _conveyorSpeedSign) = (false, 0);
        foreach (var key in _keys) key.SetActive(false);
        _sparks.Stop();
        _coins.Stop();
        MoveHolder(HolderStart);
        AdoptLootbox(ChestSession.FirstBox);
    }

    public void StartGame(LootboxesType box)
    {
        AdoptLootbox(box);
        StartAnimation(Delivery);
    }

    public void StartKeyAnimation(int key)
    {
        IsAnimating = true;
        _keys[key - 1].SetActive(true);
    }

    public void Upgrade(LootboxesType box)
    {
        _nextBox = box;
        StartAnimation(Upgrading);
        _keeper.Play(Cheer);
    }

    public void Open()
    {
        StartAnimation(Opening);
        _keeper.Play(Cheer);
    }

    // ---------- what its clips call ----------

    public void OnConveyorStartMove(int sign) => _conveyorSpeedSign = sign;

    public void OnDeliveryAnimationEnd() => IsAnimating = false;

    public void OnUpgradeShakeAnimationEnd()
    {
        AdoptLootbox(_nextBox);
        _sparks.Play();
    }

    public void OnUpgradeAnimationEnd() => IsAnimating = false;

    public void OnLidThrown() => _coins.Play();

    public void OnOpenAnimationEnd()
    {
        IsAnimating = false;
        Opened.Raise();
    }

    protected override void OnFrame()
    {
        if (_conveyorSpeedSign == 0) return;
        float place = Math.Clamp(_lootboxHolder.LocalPosition.Z + Clock.Delta * ConveyorSpeed * _conveyorSpeedSign, HolderStart, HolderEnd);
        MoveHolder(place);
        if (place == (_conveyorSpeedSign > 0 ? HolderEnd : HolderStart)) _conveyorSpeedSign = 0;
    }

    private void StartAnimation(string state)
    {
        IsAnimating = true;
        _animator.Play(state);
    }

    private void MoveHolder(float place) => _lootboxHolder.LocalPosition = _slats.LocalPosition = new Vector3(0, 0, place);

    private void AdoptLootbox(LootboxesType box) => _lootbox.Model = LootboxView.ModelOf($"{box}");

    /// <summary>Tells the chest that a key has turned in its lock.</summary>
    private sealed class KeysAnimationsEventsReceiver(Chest chest) : Component
    {
        public void OnKeyInsertAnimationEnd()
        {
            chest.IsAnimating = false;
            chest.KeyInserted.Raise();
        }
    }
}
