using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Four chips with the factors of managers, trade posts, office and trees; a source that adds nothing is pale.</summary>
public sealed class ModsSummaryView : Component, ILayout
{
    public const float Height = 124;

    /// <summary>Of what adds nothing.</summary>
    public const float PaleAlpha = .5f;

    private static readonly string[] Sources = ["menu/managers", "park/snack_bar", "office/house", Tree.AnyIcon];

    private (Area Chip, Image Icon, TextLabel Value)[] _chips = [];

    /// <summary>The colour of the banner behind it.</summary>
    public Tint Tint
    {
        set
        {
            foreach (var (chip, _, _) in _chips) chip.Get<Image>()!.Sprite = chip.Theme.Sprite($"banner/{value.Name()}.chip");
        }
    }

    public void Build(Area area)
    {
        area.AsEqualRow(Gap.Tight).Sized(height: Height);
        _chips = Array.ConvertAll(Sources, source =>
        {
            var chip = area.Chip(Tint.Violet);
            var icon = chip.Icon(source, 76).At(0, 4, from: Corner.Top);
            return (chip, icon, chip.Text("tag", default, TextSize.Body).Across(4, 4, 4, 40, Corner.Bottom));
        });
    }

    /// <param name="mods">Null for a machine that is not built.</param>
    public void Show(ModsSummary? mods)
    {
        Show(0, mods is { Managers: > 0 and var managers } ? Multiplier.Always(managers) : Multiplier.None);
        Show(1, Multiplier.Exact(mods?.TradePosts ?? 1));
        Show(2, Multiplier.Exact(mods?.Office ?? 1));
        Show(3, Multiplier.Exact(mods?.Trees ?? 1));
    }

    private void Show(int source, string value)
    {
        _chips[source].Value.Text = value;
        float alpha = value == Multiplier.None ? PaleAlpha : 1;
        _chips[source].Icon.SetTintAlpha(alpha);
        _chips[source].Value.SetTintAlpha(alpha);
    }
}
