using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Lets what the player has got fly from the middle of the screen to where it is counted.</summary>
public sealed class FlyingMoneyEffectHolder : Component, ILayout
{
    private readonly SerializableDictionary<string, MoneyType> _spritesHolder = [];
    private readonly Queue<SpriteFlight> _moneyEffects = new();

    public void Build(Area area) => area.At(0, 0, 10, 10, Corner.Middle);

    /// <summary>Rewards of a kind fly there, also while the shop is open.</summary>
    public void Add(string rewardType, UiRect destination) => _spritesHolder.Add(rewardType, new(RewardPictures.Find(rewardType), destination, destination));

    public bool IsSupported(string rewardType) => _spritesHolder.TryGetValue(rewardType, out var money) && money.Destination is not null;

    public void EnableRewardEffect(string rewardType)
    {
        var money = _spritesHolder[rewardType];
        Take(money.Sprite, money.Destination, null).Fly();
    }

    /// <summary>Lets so many fly somewhere else; without any it is over at once.</summary>
    public void EnableRewardEffect(string rewardType, int count, UiRect destination, Action? onCompleted = null)
    {
        if (count == 0) onCompleted?.Invoke();
        else Take(_spritesHolder[rewardType].Sprite, destination, onCompleted).Fly(count);
    }

    protected override void OnCreate() => ViewHolder.AddView(this, 0);

    private SpriteFlight Take(Sprite? sprite, UiRect? destination, Action? onCompleted)
    {
        if (!_moneyEffects.TryDequeue(out var effect)) effect = SceneObject.Ui("flight", Object).Add(new SpriteFlight());
        (effect.Sprite, effect.From, effect.To) = (sprite, Rect, destination);
        effect.Ended.Clear();
        effect.Ended.Add(() =>
        {
            _moneyEffects.Enqueue(effect);
            onCompleted?.Invoke();
        });
        return effect;
    }
}

/// <summary>How one kind of reward flies.</summary>
public sealed record MoneyType(Sprite? Sprite, UiRect? DestinationInMainHUD, UiRect? DestinationInShop)
{
    /// <summary>The shop counts money on its own edge.</summary>
    public UiRect? Destination => ViewHolder.CurrentPanel?.GetType() == typeof(ShopWindow) ? DestinationInShop : DestinationInMainHUD;
}
