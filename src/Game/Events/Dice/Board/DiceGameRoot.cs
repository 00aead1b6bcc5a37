using System.Collections;
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>The board of the dice game. It plays out moves that are settled already: the dice fall, the car drives, a banner tells why.</summary>
public sealed partial class DiceGameRoot : Component
{
    private DiceGameUILayout _uiLayout = null!;
    private IReadOnlyList<DiceGameRewardDataItem> _rewards = [];
    private Func<double> _incomePerMinute = null!;
    private DiceSounds _sounds = null!;
    private DiceGameCamera _camera = null!;
    private DirectionalLightView _light = null!;
    private SceneObject _moving = null!;
    private Routine? _move;

    [field: SceneData] public CityEventType City { get; private init; }

    public DiceGameCar Car { get; private set; } = null!;
    public DiceGameCircle Circle { get; private set; } = null!;
    public Dices Cubes { get; private set; } = null!;

    /// <summary>The side that is up.</summary>
    public bool ShowsSuperGame { get; private set; }

    /// <summary>Sets up the board, which is empty while no event runs.</summary>
    public void Init(DiceGameUILayout layout, IReadOnlyList<DiceGameRewardDataItem> rewards, Func<double> incomePerMinute)
    {
        (_uiLayout, _rewards, _incomePerMinute) = (layout, rewards, incomePerMinute);
        Furnish();
        layout.LayOver(_camera.Camera, Circle.Sectors, City);
    }

    /// <summary>Lighting the board takes seconds the first time.</summary>
    public void LightAhead() => Object.Add(new ViewAhead { Camera = _camera.Camera });

    public void Show(int sector, bool isSuperGame)
    {
        _moving.SetActive(true);
        _uiLayout.Object.SetActive(true);
        Cubes.PutAway();
        Car.SetPositionToSector(sector);
        Circle.ShowSide(isSuperGame);
        ShowLookOf(isSuperGame);
        _uiLayout.ResetAnimations();
        UpdateRewards();
        if (isSuperGame) _light.TriggerFastSuperGameLight();
        _sounds.CallSound(AudioController.DiceGameCarIdleTrigger);
    }

    /// <summary>A move that is being played breaks off.</summary>
    public void Hide()
    {
        Stop(_move);
        _light.TriggerNormalLight();
        _sounds.StopSound(AudioController.DiceGameCarIdleTrigger);
        _sounds.StopSound2(AudioController.DiceGameSlotsRatchetTrigger);
        _moving.SetActive(false);
        _uiLayout.Object.SetActive(false);
    }

    /// <summary>Turns the board over, if that side is not up.</summary>
    public void SwitchToSuperGame(bool state)
    {
        if (state == ShowsSuperGame) return;
        Circle.FlipAnimation(toDefault: !state);
        ShowLookOf(state);
        _uiLayout.AnimateRewards(UpdateRewards);
        if (state) _light.TriggerSuperGameLight();
        else _light.TriggerDiceGameLight();
        _sounds.CallSound(state ? AudioController.DiceGameSuperGameIntroTrigger : AudioController.DiceGameSuperGameOutroTrigger);
    }

    /// <summary>What coins a sector pays follows the income.</summary>
    public void UpdateRewards()
    {
        double income = _incomePerMinute();
        foreach (var (index, label) in _uiLayout.Rewards.Index()) label.Show(SectorLook.Of(_rewards[index], index, ShowsSuperGame, income, City));
    }

    /// <param name="autoPlayMove">Its number in a run of auto-play, else 0. There the car leaves early, and from the second on all is fast.</param>
    /// <param name="onFallen">Hears the steps of the move so far, once the dice show them.</param>
    public void Play(DiceMove move, int autoPlayMove, Action<int> onFallen, Action onEnd)
    {
        SwitchToSuperGame(move.IsSuperGame);
        // A free roll may arrive from its advert while another move is being played.
        Stop(_move);
        Car.SetPositionToSector(move.Throws[0].Start);
        _move = Run(PlayMove(move, autoPlayMove, onFallen, onEnd));
    }

    private IEnumerator PlayMove(DiceMove move, int autoPlayMove, Action<int> onFallen, Action onEnd)
    {
        bool isFast = autoPlayMove > 1;
        int steps = 0;
        foreach (var thrown in move.Throws)
        {
            Cubes.ThrowDices(thrown.Variation, isFast);
            _sounds.CallSound(AudioController.DiceGameDiceFallTrigger);
            while (!Cubes.HaveFallen) yield return null;
            onFallen(steps += thrown.Steps);
            if (thrown.IsDouble || thrown.IsHappy7) ShowBanner(thrown.IsDouble ? "banner.double" : "banner.seven", isFast);
            while (autoPlayMove == 0 && !Cubes.AreAtRest) yield return null;

            _sounds.CallSound(AudioController.DiceGameCarSpeedUpTrigger);
            foreach (int leg in thrown.Legs) yield return Drive(leg, isFast);
            if (thrown.Transition == 0) continue;
            ShowBanner(thrown.Transition > 0 ? "banner.forward" : "banner.back", isFast);
            yield return Drive(thrown.Transition, isFast);
        }
        onEnd();
    }

    private Wait Drive(int sectors, bool isFast)
    {
        Car.Step(sectors, isFast);
        return Wait.Until(() => !Car.IsMoving);
    }

    private void ShowBanner(string key, bool isFast)
    {
        _uiLayout.ShowBanner(key, isFast);
        _sounds.CallSound(AudioController.DiceGameSpecialEventChimeTrigger);
    }

    private void ShowLookOf(bool isSuperGame)
    {
        ShowsSuperGame = isSuperGame;
        Car.SetNitroFXActive(isSuperGame);
        Circle.SectorsAnimation();
        _uiLayout.ShowSuperGame(isSuperGame);
    }
}
