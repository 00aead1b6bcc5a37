using System.Numerics;
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>What the label of a sector shows.</summary>
/// <param name="Way">1 for a sector that sends the car on, -1 for back.</param>
/// <param name="Name">Of what does not explain itself as money does.</param>
public readonly record struct SectorLook(string Icon, string Text, int Way = 0, Phrase Name = default)
{
    /// <summary>It takes the coin's place, which then stands in the text.</summary>
    private const string Finish = "sign/finish";

    public static SectorLook Of(DiceGameRewardDataItem row, int index, bool isSuperGame, double incomePerMinute, CityEventType city)
    {
        float value = row.CurrentValue(isSuperGame);
        if (row.IsForwardTransitionSector(isSuperGame)) return new("dice/forward", $"<sprite=\"back\" index=0>{value:.##}", 1);
        if (row.IsBackwardTransitionSector(isSuperGame)) return new("dice/back", $"<sprite=\"forward\" index=0>{value:.##}", -1);
        var reward = Reward.Parse(row.CurrentReward(isSuperGame));
        if (reward is BoxReward) reward = Reward.Parse(reward.Text + city); // each city has its own
        string icon = index == 0 && !isSuperGame ? Finish : reward switch
        {
            MoneyReward => Money.CoinOf(city),
            UnknownReward => throw new KeyNotFoundException("Reward sprite not found for key: " + reward.Text),
            _ => reward.Icon,
        };
        if (reward is not MoneyReward) return new(icon, $"×{value:.##}", Name: reward.Name);
        double coins = incomePerMinute * value;
        string amount = coins < 100 ? Utils.ShortStringWithDot(coins) : Utils.ShortStringRound(coins);
        return new(icon, icon == Finish ? $"<sprite=\"CurrencySpriteAtlas.{city}\" index=0>{amount}" : amount);
    }
}

/// <summary>The label that floats over a sector. It makes way for the car.</summary>
public sealed class DiceGameSectorReward : Component, ILayout, IHudPart
{
    private const float IconSize = 72;

    private Image _icon = null!;
    private TextLabel _amount = null!;
    private CanvasGroup _group = null!;
    private SectorLook _look;

    public void Build(Area area)
    {
        area.At(0, 0, 150, 108, Corner.Middle);
        _icon = area.RaisedIcon("reward/unknown", IconSize).At(0, -18, from: Corner.Middle).ExplainMoney();
        _amount = area.Label(size: 32).Across(0, 0, 0, 42, Corner.Bottom);
        _group = area.Object.Add<CanvasGroup>();
    }

    public void Show(SectorLook look)
    {
        if (look == _look) return;
        _look = look;
        _icon.Sprite = Get<Area>()!.Theme.Sprite(look.Icon);
        _icon.Turned(0);
        _icon.Object.Get<MoneyHint>()!.Otherwise = look.Name;
        _amount.Text = look.Text;
    }

    /// <summary>An arrow points where the car will go.</summary>
    public void Follow(DiceGameSector sector, Camera camera)
    {
        const float Lift = 5.5f;
        var seen = camera.ToScreen(sector.Pose.Position + Vector3.UnitY * Lift);
        Rect.AnchoredPosition = Object.Parent!.Rect.FromScreen(new Vector2(seen.X, seen.Y));
        _group.Alpha = 1 - sector.Nearness;
        if (_look.Way == 0) return;
        var way = camera.ToScreen(sector.Pose.Position + Vector3.UnitY * Lift - sector.Pose.Right * _look.Way) - seen;
        _icon.Turned(-float.RadiansToDegrees(MathF.Atan2(way.Y, way.X)));
    }
}
