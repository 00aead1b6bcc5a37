using System.Numerics;
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Lets what the player has got fly from the middle of the screen to where it is counted, which swells as it arrives.</summary>
public sealed class FlyingMoneyEffectHolder : Component, ILayout
{
    private const float PulseTime = .12f, PulseGrowth = .18f;

    private static readonly string[] Cities = Enum.GetNames<CityEventType>()[1..];

    private readonly Dictionary<string, Func<UiRect>> _destinations = new(StringComparer.OrdinalIgnoreCase);
    private readonly Queue<SpriteFlight> _moneyEffects = new();
    private readonly List<SpriteFlight> _flights = [];
    private readonly HashSet<UiRect> _pulsing = [];

    /// <summary>The last flight to each counter that something hides. It sets off when that can be seen again.</summary>
    private readonly Dictionary<UiRect, Action> _waiting = [];

    public void Build(Area area) => area.At(0, 0, 10, 10, Corner.Middle);

    /// <summary>Rewards of a kind fly to where their counter is when they set off.</summary>
    public void Add(string rewardType, Func<UiRect> destination) => _destinations.Add(rewardType, destination);

    /// <summary>While this counter can be seen, they fly to it instead.</summary>
    public void AddInFront(string rewardType, UiRect counter)
    {
        var usual = _destinations[rewardType];
        _destinations[rewardType] = () => counter.Object.ActiveInScene ? counter : usual();
    }

    public bool IsSupported(string rewardType) => _destinations.ContainsKey(KindOf(rewardType));

    public void EnableRewardEffect(string rewardType)
    {
        var counter = _destinations[KindOf(rewardType)];
        OnceSeen(counter(), () => Take(rewardType, counter(), null).Fly());
    }

    /// <summary>Lets so many fly somewhere else; without any it is over at once.</summary>
    public void EnableRewardEffect(string rewardType, int count, UiRect destination, Action? onCompleted = null) =>
        OnceSeen(destination, () => Take(rewardType, destination, onCompleted).Fly(count));

    protected override void OnCreate() => ViewHolder.AddView(this, 0);

    protected override void OnFrame()
    {
        foreach (var (counter, fly) in _waiting)
        {
            if (!counter.Object.ActiveInScene) continue;
            _waiting.Remove(counter);
            fly();
            return;
        }
    }

    /// <summary>What has filled the screen meanwhile, such as the opening of a box, is no place to fly across.</summary>
    protected override void OnLate()
    {
        bool isHudAway = ViewHolder.GetView<ActivateButtonsHolder>() is { Object.ActiveInScene: false };
        foreach (var flight in _flights) flight.IsHeld = isHudAway && !flight.To!.Object.ActiveInScene;
    }

    private void OnceSeen(UiRect counter, Action fly)
    {
        if (counter.Object.ActiveInScene) fly();
        else _waiting[counter] = fly;
    }

    /// <summary>The money of a city is called after it, but counted where the factory's is.</summary>
    private static string KindOf(string rewardType) =>
        Cities.Aggregate(rewardType, static (kind, city) => kind.Replace(city, "", StringComparison.OrdinalIgnoreCase));

    private SpriteFlight Take(string rewardType, UiRect destination, Action? onCompleted)
    {
        if (!_moneyEffects.TryDequeue(out var effect))
        {
            effect = SceneObject.Ui("flight", Object).Add(new SpriteFlight());
            effect.Landed.Add(() => Pulse(effect.To!));
            _flights.Add(effect);
        }
        effect.Sprite = Get<Area>()!.Theme.Sprite(Reward.Parse(rewardType).Icon);
        effect.From = Rect;
        effect.To = destination;
        effect.Ended.Clear();
        effect.Ended.Add(() =>
        {
            _moneyEffects.Enqueue(effect);
            onCompleted?.Invoke();
        });
        return effect;
    }

    private void Pulse(UiRect counter)
    {
        if (!_pulsing.Add(counter)) return;
        this.Over(PulseTime, share => counter.LocalScale = new Vector3(1 + PulseGrowth * MathF.Sin(share * MathF.PI)))
            .With(Ease.Linear).OnEnd(() => _pulsing.Remove(counter));
    }
}
