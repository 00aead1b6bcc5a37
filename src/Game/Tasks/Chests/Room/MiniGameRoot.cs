using System.Numerics;
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>The room of the chest game. It plays out a session: a cube turns over, its item flies to where it counts, the chest answers.</summary>
public sealed partial class MiniGameRoot : Component
{
    private MiniGameUILayout _uiLayout = null!;
    private MiniGameAudioPlayerVIew _audio = null!;
    private SceneObject _room = null!;
    private Camera _camera = null!;
    private Action _onTurned = null!;

    /// <summary>A cube turns, or its item is in the air.</summary>
    private bool _otherAnimationsState;

    public Chest Chest { get; private set; } = null!;

    /// <summary>Null between two games.</summary>
    public ChestSession? Session { get; private set; }

    public bool WaitsForTap => Session is { CanOpen: false } && !_otherAnimationsState && !Chest.IsAnimating;

    /// <summary>Furnishes the room, which is empty for a player who cannot enter it.</summary>
    public void Init(MiniGameUILayout layout, Action onTurned, Action<ChestSession> onOpenChest)
    {
        (_uiLayout, _onTurned) = (layout, onTurned);
        Furnish();
        foreach (var (place, cube) in layout.Btns.Index())
        {
            cube.Clicked.Add(() => OnClick(cube));
            cube.Turned.Add(() => OnPressed(cube, place));
        }
        Chest.KeyInserted.Add(TryOpen);
        Chest.Opened.Add(() => onOpenChest(Session!));
    }

    /// <summary>Lighting the room takes seconds the first time.</summary>
    public void LightAhead() => Object.Add(new ViewAhead { Camera = _camera });

    /// <summary>Either way everything is as before a game.</summary>
    public void SetShown(bool value)
    {
        _room.SetActive(value);
        _uiLayout.Object.SetActive(value);
        Session = null;
        _otherAnimationsState = false;
        Chest.ResetChest();
        _uiLayout.OnGameFinished();
    }

    /// <summary>One that was interrupted stands as the player left it.</summary>
    public void StartGame(ChestSession session)
    {
        Session = session;
        Chest.StartGame(session.Box);
        if (session.Found(ItemType.Key) > 0) Chest.StartKeyAnimation(1);
        _uiLayout.StartGame(session.BoxCount);
        foreach (var (cube, item) in session.Turned) _uiLayout.Btns[cube].Show(item);
        foreach (var item in (ItemType[])[ItemType.Quantity, ItemType.Rare]) _uiLayout.BarOf(item).SetValue(session.Found(item));
        Play(AudioController.MGStartTrigger);
    }

    protected override void OnLate()
    {
        if (!_room.ActiveSelf) return;
        _uiLayout.SetCubesInteractable(WaitsForTap);
        FitCamera();
    }

    private void OnClick(CubeButton cube)
    {
        if (!WaitsForTap) return;
        _otherAnimationsState = true;
        Play(ChestItemLook.Of(Session!.NextItem).CardSound);
        cube.Turn();
    }

    private void OnPressed(CubeButton cube, int place)
    {
        var item = Session!.TakeItem(place);
        _onTurned();
        cube.Show(item);
        _uiLayout.FlyingObject.StartFly(item, cube.Rect, TargetOf(item), () => Play(ChestItemLook.Of(item).FlySound), () => OnFlyEnd(item));
    }

    /// <summary>On the screen.</summary>
    private Vector2 TargetOf(ItemType item)
    {
        if (item != ItemType.Key) return _uiLayout.BarOf(item).Rect.ScreenMiddle();
        var seen = _camera.ToScreen(Chest.GetKeyPlace(Session!.Found(item)));
        return new Vector2(seen.X, seen.Y);
    }

    private void OnFlyEnd(ItemType item)
    {
        var session = Session!;
        _otherAnimationsState = false;
        _uiLayout.ShowBoxCount(session.BoxCount);
        if (item == ItemType.Key) Chest.StartKeyAnimation(session.Found(item));
        else _uiLayout.BarOf(item).SetValue(session.Found(item));
        if (item != ItemType.Rare || !session.HasStepped(item)) return;
        Chest.Upgrade(session.Box);
        Play(AudioController.MGLootboxUpgradeTrigger);
    }

    private void TryOpen()
    {
        if (!Session!.CanOpen) return;
        Chest.Open();
        _uiLayout.ClearView();
        Play(AudioController.MGEndTrigger);
    }

    private void Play(string trigger) => AudioController.CallTriggerAt(trigger, _audio);
}

/// <summary>Plays the sounds of the chest game.</summary>
public sealed class MiniGameAudioPlayerVIew : AudioPlayerView;
