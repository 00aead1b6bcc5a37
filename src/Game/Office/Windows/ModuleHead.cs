using Velmora.Engine;

namespace Velmora.Game;

/// <summary>The upper part of a window about one module: its picture, name, rarity and set, and what it does.</summary>
internal sealed class ModuleHead : Component, ILayout
{
    internal const int MostEffects = 5;

    private const float CellSize = 212;

    private PlayerOfficeItemView _moduleView = null!;
    private TextLabel _nameText = null!, _setNameText = null!;
    private Sign _rarityText = null!;
    private NextValue _level = null!;
    private (Area Row, TextLabel Name, NextValue Value)[] _effectItems = [];

    public void Build(Area area)
    {
        var row = area.AsColumn().FitHeight().Row(Gap.Large);
        _moduleView = PlayerOfficeItemView.Build(row, CellSize);

        var words = row.Column(Gap.Tight).Fill();
        _nameText = words.Heading(size: TextSize.Large);
        var kind = words.Row();
        _rarityText = AddRarity(kind);
        _setNameText = kind.Description().Fill();
        _level = kind.NextValue(TextSize.Small);
        _effectItems = [.. Enumerable.Range(0, MostEffects).Select(_ => AddEffect(words.Row()))];
    }

    public static Sign AddRarity(Area row) =>
        row.Sign("rarity/common.level", "tag", default, TextSize.Small, new Padding(Gap.Medium, Gap.Medium, 0, 2));

    public static void ShowRarity(Sign sign, PlayerOfficeItemRarity rarity)
    {
        sign.Get<Image>()!.Sprite = Sprites.Get($"rarity/{rarity.Look().Name()}.level");
        sign.Say(rarity.Title());
    }

    /// <param name="levelReached">
    /// Above its own, that level and its values follow the present ones. Unless it is 0, the head is as high with them as without, so that nothing
    /// below it moves while the player picks and upgrades.
    /// </param>
    public void Show(PlayerOfficeModuleItem module, OfficeCollection office, int levelReached = 0)
    {
        _moduleView.Show(OfficeCell.Of(module));
        _nameText.Say(module.ModuleData.Title());
        _setNameText.Say(Phrase.Plain("{0} {1}", Phrase.Of("set.modules.office"), OfficeWords.TitleOfSet(module.SetName)));
        ShowRarity(_rarityText, module.Rarity);

        bool rises = levelReached > module.Level;
        _level.Object.SetActive(levelReached > 0);
        if (levelReached > 0) _level.KeepRoomFor(OfficeWords.Level(module.MaximumLevel));
        _level.Say(rises ? OfficeWords.Level(module.Level) : default, rises ? OfficeWords.Level(levelReached) : default);
        foreach (var (i, (row, name, value)) in _effectItems.Index())
        {
            row.Object.SetActive(i < module.EffectTypes.Length);
            if (i >= module.EffectTypes.Length) continue;

            var effect = module.EffectTypes[i];
            name.Say(office.TitleOf(effect));
            if (levelReached > 0) value.KeepRoomFor(effect.Amount(module.GetEffectValueAtLevel(effect, module.MaximumLevel)));
            value.Say(effect.Amount(module.GetEffectValue(effect)),
                rises ? effect.Amount(module.GetEffectValueAtLevel(effect, levelReached)) : default);
        }
    }

    private static (Area, TextLabel, NextValue) AddEffect(Area row) =>
        (row, row.Description(size: TextSize.Medium).Fill(), row.NextValue(TextSize.Heading));
}
