/*
 * Lays out a blueprint's picture, name, stars and rewards, and fills them either for one order or
 * for a blueprint in general. Build makes the parts and has to run before either Show. Both Show
 * methods go through ShowBlueprint for the looks and ShowRewards for the two lines of rewards; the
 * first line holds what is sure, the second what luck may bring. A blueprint that is not opened
 * then has most of this covered up again.
 */
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>A blueprint's picture, and beside it its name, its stars and what it brings.</summary>
public sealed class BlueprintHeadline : Component, ILayout
{
    private const string Apart = "   ";

    /// <summary>The ids of boxes are longer; sheets write a dash or the like for none.</summary>
    private const int LongestWordForNone = 3;

    private Image _picture = null!;
    private TextLabel _name = null!, _rewards = null!, _luck = null!;
    private TooltipButton _chances = null!;
    private WorkshopGosSetter _stars = null!;
    private Sign _expressMark = null!;

    public Area Tile { get; private set; } = null!;

    /// <summary>The last line, which its owner may go on with.</summary>
    public Area Notes { get; private set; } = null!;

    public void Build(Area area)
    {
        // The picture stands on the left at a fixed size, and the column of lines fills the rest
        // of the row.
        area.AsRow(Gap.Large).FitHeight();
        Tile = area.Plate("tile/blue").Sized(196, 196).Named("picture");
        _picture = Tile.Icon("reward/blueprint", 0).Inset(4, 4, 4, 4);
        _expressMark = Tile.Sticker(default, textSize: 32).At(-12, -12, from: Corner.TopRight);
        var lines = area.Column(Gap.Small).Fill();
        var head = lines.Row();
        _name = head.Heading(size: TextSize.Large).Fill();
        _stars = WorkshopGosSetter.Stars(head);
        _rewards = lines.Heading().ExplainMoney();
        Notes = lines.Row().Sized(height: 56);
        _luck = Notes.Heading().ExplainMoney();
        _chances = Notes.Info(size: 48);
        _rewards.PictureSize = _luck.PictureSize = 1.4f;
    }

    public void Show(OrderHeadline order)
    {
        var reward = order.Reward;
        // A locked order takes the picture and ground of the locked look but keeps the blueprint's
        // own name.
        ShowBlueprint(order.Data, order.IsLocked ? BlueprintLooks.Locked : BlueprintLooks.Of(order.Data.Name),
            BlueprintLooks.Of(order.Data.Name).LocKey);
        _expressMark.Text = order.IsExpress ? "×2" : "";
        // An order knows its crystals, so a single number is shown; at 0 the text is empty, which
        // hides them below.
        ShowRewards(order.Data, reward.Hard > 0 ? $"{reward.Hard}" : "",
            ("currency/soft", reward.Soft), ("currency/medal", reward.Medals), ("sign/experience", reward.Exp), ("currency/park", reward.ParkSoft));
    }

    /// <summary>What any order of it brings at its level, and a secret before it is opened.</summary>
    public void Show(Blueprint blueprint, OrderBonus bonus)
    {
        // Without an order the amounts come from the current level and the bonus, and the crystals
        // are a range from least to most.
        var (data, level, look) = (blueprint.Data, blueprint.CurrentLevel, BlueprintLooks.Of(blueprint.ID));
        ShowBlueprint(data, blueprint.IsOpened ? look : look with { Ground = Tint.Grey },
            blueprint.Snapshot.State == BlueprintState.Locked ? BlueprintLooks.Locked.LocKey : look.LocKey);
        // Set in both directions, so the picture regains its colours once the blueprint is opened.
        _picture.SetGrayscale(!blueprint.IsOpened);
        ShowRewards(data, data.HardRewardMin > 0 ? $"{Hard(data.HardRewardMin)}-{Hard(data.HardRewardMax)}" : "",
            ("currency/medal", bonus.MedalsOf(data, level)), ("sign/experience", bonus.ExpOf(level)));
        // What follows has to come after the calls above, since they set the stars and rewards and
        // may show the line of luck again.
        if (blueprint.IsOpened) return;
        _stars.SetAmount(0);
        _rewards.Text = Money.Of("currency/medal", "?");
        _luck.Hidden();
        _chances.Hidden();

        // Going through float first rounds a double that lies a hair below a whole number:
        // 29.999999999 becomes 30, where a direct cast to int would cut it to 29.
        int Hard(int amount) => (int)(float)(bonus.Income * (level.HardMod * amount));
    }

    private void ShowBlueprint(WorkshopBlueprintData data, BlueprintInfoItem look, string name)
    {
        Tile.Recolour(look.Ground);
        _picture.Sprite = Sprites.Get(look.Model);
        _name.Say(name);
        _stars.SetAmount(data.StarsCount);
    }

    /// <param name="hard">The crystals that luck may bring; empty for none.</param>
    private void ShowRewards(WorkshopBlueprintData data, string hard, params (string Icon, double Amount)[] sure)
    {
        // A box ID counts only if it is longer than three characters, so "-" means no box.
        bool hasHard = hard.Length > 0, hasLootbox = data.LootboxReward.Length > LongestWordForNone;
        // Rewards of 0 are left out: 50 soft, 0 medals and 10 experience give two entries with one
        // gap between them.
        _rewards.Text = string.Join(Apart,
            sure.Where(static reward => reward.Amount > 0).Select(static reward => Money.Of(reward.Icon, reward.Amount)));
        _luck.Text = (hasHard ? Money.Of("currency/hard", hard) + " " : "") + (hasLootbox ? Money.Icon(Prize.Of(data.LootboxReward, 1).Icon) : "");
        _luck.SetActiveOptimize(hasHard || hasLootbox);
        _chances.SetActiveOptimize(hasHard || hasLootbox);
        var hardChance = Phrase.Of("tooltip.hard.workshop", data.PercentHard);
        var lootboxChance = Phrase.Of("tooltip.lootbox.workshop", data.LootboxDropChance, Phrase.Of(data.LootboxReward + ".name"));
        // With both, the chances stand on two lines. The last choice is also taken when there is
        // neither, but then the button is already hidden.
        _chances.Say(hasHard && hasLootbox ? Phrase.Plain("{0}\n{1}", hardChance, lootboxChance) : hasHard ? hardChance : lootboxChance);
    }
}
