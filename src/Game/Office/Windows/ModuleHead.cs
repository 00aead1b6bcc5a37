/*
 * Draws the head that describes one module, and can preview its effects at a higher level. Build
 * creates a fixed number of effect rows once, and Show reuses them for whichever module it is
 * given, hiding the ones left over. Build must therefore come before Show. The rarity sign is made
 * and filled by two static methods, so other windows can show the same sign without this
 * component.
 */
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>The upper part of a window about one module: its picture, name, rarity and set, and what it does.</summary>
internal sealed class ModuleHead : Component, ILayout
{
    /// <summary>
    /// The number of rows that Build prepares; effects of a module beyond the fifth would not be
    /// shown.
    /// </summary>
    private const int MostEffects = 5;
    private const float CellSize = 212;

    private PlayerOfficeItemView _moduleView = null!;
    private TextLabel _nameText = null!, _setNameText = null!;
    private Sign _rarityText = null!;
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
        _effectItems = [.. Enumerable.Range(0, MostEffects).Select(_ => AddEffect(words.Row()))];
    }

    public static Sign AddRarity(Area row) =>
        row.Sign("rarity/common.level", "tag", default, TextSize.Small, new Padding(Gap.Medium, Gap.Medium, 0, 2));

    public static void ShowRarity(Sign sign, PlayerOfficeItemRarity rarity)
    {
        // Expects a sign made by AddRarity, or another that carries an Image.
        sign.Get<Image>()!.Sprite = Sprites.Get($"rarity/{rarity.Look().Name()}.level");
        sign.Say(rarity.Title());
    }

    /// <param name="levelReached">Above its own, the values of that level follow the present ones.</param>
    public void Show(PlayerOfficeModuleItem module, int levelReached = 0)
    {
        _moduleView.Show(OfficeCell.Of(module));
        _nameText.Say(module.ModuleData.Title());
        _setNameText.Say(Phrase.Plain("{0} {1}", Phrase.Of("set.modules.office"), OfficeWords.TitleOfSet(module.SetName)));
        ShowRarity(_rarityText, module.Rarity);

        foreach (var (i, (row, name, value)) in _effectItems.Index())
        {
            // A module with two effects shows rows 0 and 1 and hides 2 to 4. Skipping the hidden
            // rows also keeps the index below within EffectTypes.
            row.Object.SetActive(i < module.EffectTypes.Length);
            if (i >= module.EffectTypes.Length) continue;

            var effect = module.EffectTypes[i];
            name.Say(effect.Title());
            // With the module at level 3 and levelReached 5, the value at 3 is followed by that at
            // 5. The default of 0 leaves the second value empty, as does a module at its maximum
            // level.
            value.Say(effect.Amount(module.GetEffectValue(effect)),
                levelReached > module.Level && !module.IsMaximumLevel ? effect.Amount(module.GetEffectValueAtLevel(effect, levelReached)) : default);
        }
    }

    /// <summary>
    /// The name fills the row, which pushes the value to its end.
    /// </summary>
    private static (Area, TextLabel, NextValue) AddEffect(Area row) =>
        (row, row.Description(size: TextSize.Medium).Fill(), row.NextValue(TextSize.Heading));
}
