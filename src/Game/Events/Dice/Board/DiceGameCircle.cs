using System.Numerics;
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>The ring of sectors, which rise under the car, and the plate in its middle, which turns over for the super game.</summary>
public sealed class DiceGameCircle : Component
{
    public const float Radius = 30.67f, SectorTop = 2.07f, SectorRiseHeight = 3;

    private const int Count = DiceMove.SectorCount;

    /// <summary>In sectors: so far from the car the ring begins to rise.</summary>
    private const float SectorRiseDistance = 2;

    /// <summary>World units a second.</summary>
    private const float SinkingSpeed = 9;

    private const float WaveHeight = 4.5f, WaveDelayBetween = .045f, WaveBump = .5f, WaveLength = Count * WaveDelayBetween + WaveBump;
    private const float PlateMiddle = 1.1f;
    private const double FlipLength = 1.1;

    private static readonly string[] Colours = ["pink", "yellow", "blue", "violet"];

    private static readonly AnimatorPlan Motion = new AnimatorPlan()
        .State("rest", new Clip("rest", 1).On("plate").Y(PlateMiddle, PlateMiddle).TurnX(0, 0))
        .State("flip", new Clip("flip", FlipLength).With(Ease.InOut)
            .On("plate").Y(PlateMiddle, 27, PlateMiddle).TurnX((0, 0), (.15, 0), (.95, 180), (FlipLength, 180))
            .Call(nameof(OnFlipEnd)));

    private DiceGameSector[] _sectors = [];
    private DiceGameCar _car = null!;
    private Dices _cubes = null!;
    private ModelView _upperSide = null!, _lowerSide = null!;
    private Animator _animator = null!;
    private float _waveTime = WaveLength;

    public IReadOnlyList<DiceGameSector> Sectors => _sectors;

    /// <summary>Degrees about the middle of the board; the sectors count against the clock.</summary>
    public static float YawAt(float place) => -(place + .5f) * 360 / Count;

    public static Vector3 PointAt(float place) => Vector3.Transform(Vector3.UnitZ * Radius, Turn.FromAngles(0, YawAt(place), 0));

    public static DiceGameCircle Build(SceneObject board, DiceGameCar car, Dices cubes, DiceSounds sounds)
    {
        var root = new SceneObject("circle", board);
        var plate = new SceneObject("plate", root);
        cubes.Object.SetParent(plate);
        var circle = root.Add(new DiceGameCircle
        {
            _car = car,
            _cubes = cubes,
            _upperSide = AddSide(plate, 0),
            _lowerSide = AddSide(plate, 180),
            _sectors = [.. Enumerable.Range(0, Count).Select(index => DiceGameSector.Build(root, index, ModelOf(index), sounds))],
        });
        circle._animator = root.Add(new Animator { Plan = Motion });
        return circle;
    }

    /// <summary>At once.</summary>
    public void ShowSide(bool isSuperGame)
    {
        _upperSide.Model = SideOf(isSuperGame);
        Rest();
    }

    public void FlipAnimation(bool toDefault)
    {
        (_upperSide.Model, _lowerSide.Model) = (SideOf(toDefault), SideOf(!toDefault));
        _lowerSide.Object.SetActive(true);
        _upperSide.Object.SetActive(true);
        _animator.Play("flip");
    }

    /// <summary>A wave runs once around the ring, unless one is on its way.</summary>
    public void SectorsAnimation()
    {
        if (_waveTime >= WaveLength) _waveTime = 0;
    }

    /// <summary>The side that has come up becomes the upper one, so that the next dice fall on it.</summary>
    public void OnFlipEnd()
    {
        _upperSide.Model = _lowerSide.Model;
        _cubes.HideCubes();
        Rest();
    }

    protected override void OnLate()
    {
        _waveTime = MathF.Min(WaveLength, _waveTime + Clock.Delta);
        foreach (var sector in _sectors)
        {
            float distance = MathF.Abs(MathF.IEEERemainder(_car.Place - sector.Index, Count));
            float lifted = SectorRiseHeight * Math.Clamp(1 - distance / SectorRiseDistance, 0, 1);
            float wanted = distance < 1 ? lifted : MathF.Max(lifted, WaveAt(sector.Index));
            sector.SetHeight(MathF.Max(wanted, sector.CurrentHeight - SinkingSpeed * Clock.Delta));
            sector.Nearness = Math.Clamp(1 - distance, 0, 1);
        }
    }

    /// <summary>The start takes no part in it.</summary>
    private float WaveAt(int index)
    {
        float share = (_waveTime - index * WaveDelayBetween) / WaveBump;
        return index > 0 && share is > 0 and < 1 ? WaveHeight * MathF.Sin(share * MathF.PI) : 0;
    }

    /// <summary>The usual side is a part of the land as well, and only there takes the shadows of the dice.</summary>
    private void Rest()
    {
        _upperSide.Object.SetActive(_upperSide.Model != SideOf(false));
        _lowerSide.Object.SetActive(false);
        _animator.Play("rest");
    }

    private static string SideOf(bool isSuperGame) => isSuperGame ? "dice/plate.super" : "dice/plate";

    private static string ModelOf(int index) => "dice/sector." + (index % (Count / 2) == 0 ? "white" : Colours[index % Colours.Length]);

    private static ModelView AddSide(SceneObject plate, float turn)
    {
        var side = new SceneObject("side", plate);
        side.Pose.LocalAngles = new Vector3(turn, 0, 0);
        return side.Add(new ModelView { Model = SideOf(false), Use = ModelUse.Working, ThrowsShadow = false });
    }
}

/// <summary>One sector of the ring. It clicks when it begins to rise.</summary>
public sealed class DiceGameSector(int index, DiceSounds sounds) : Component
{
    /// <summary>So much of it lies in the board.</summary>
    private const float Sunk = 4.6f;

    private bool _soundWas;

    public int Index => index;
    public float CurrentHeight { get; private set; }

    /// <summary>1 with the car on it, 0 with the car a whole sector away.</summary>
    public float Nearness { get; set; }

    public static DiceGameSector Build(SceneObject circle, int index, string model, DiceSounds sounds)
    {
        var sector = new SceneObject("sector", circle);
        (sector.Pose.LocalPosition, sector.Pose.LocalAngles) = (DiceGameCircle.PointAt(index), new Vector3(0, DiceGameCircle.YawAt(index), 0));
        var shown = new SceneObject("model", sector).Add(new ModelView { Model = model, Use = ModelUse.Working, ThrowsShadow = false });
        shown.Pose.LocalPosition = -Vector3.UnitY * Sunk;
        return sector.Add(new DiceGameSector(index, sounds));
    }

    public void SetHeight(float height)
    {
        bool rises = height > CurrentHeight;
        if (rises && !_soundWas) sounds.CallSound(AudioController.DiceGameSlotsClickTrigger);
        (_soundWas, CurrentHeight) = (rises, height);
        Pose.LocalPosition = Pose.LocalPosition with { Y = height };
    }
}
