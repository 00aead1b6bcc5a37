using Velmora.Engine;

namespace Velmora.Game;

/// <summary>A small picture of a reward, and its amount or the time that it skips.</summary>
public sealed class DailyTaskRewardItem : Component, ILayout
{
    private Image _rewardIcon = null!;
    private TextLabel _rewardAmount = null!;

    public void Build(Area area)
    {
        area.AsRow(Gap.Tight / 2, align: TextAlign.Middle).Object.Add(new SizeFitter { Width = true, Height = true });
        _rewardIcon = area.Icon(DailyRewardLooks.Secret.Icon, 52).ExplainMoney();
        _rewardAmount = area.Heading(size: TextSize.Body);
    }

    /// <summary>Without an icon it is hidden.</summary>
    public void SetData(Phrase amount, string? icon)
    {
        Object.SetActive(icon is not null);
        if (icon is null) return;
        _rewardIcon.Sprite = Get<Area>()!.Theme.Sprite(icon);
        _rewardAmount.Object.SetActive(!amount.IsEmpty);
        _rewardAmount.Say(amount);
    }
}
