using Velmora.Engine;

namespace Velmora.Game;

/// <summary>A row of small cells: what has come out of the box so far, and a question mark for all that is still in it.</summary>
public sealed class LootStrip : Component, ILayout
{
    private const int Length = 7;
    private const float Size = 112;

    private readonly List<(Area Plate, Image Icon, TextLabel Mark, TextLabel Count)> _cells = [];

    public void Build(Area area)
    {
        area.AsRow(29, align: TextAlign.Middle).Sized(height: Size);
        for (int i = 0; i < Length; i++)
        {
            var plate = area.Plate("lootbox/unseen").Sized(Size, Size);
            _cells.Add((plate, plate.Icon("reward/unknown", 76).At(0, -4, from: Corner.Middle),
                plate.Label(Phrase.Plain("?"), TextSize.Title).Inset(Gap.Tight, 0, Gap.Tight),
                plate.Label(size: TextSize.Body).At(0, -20, Size + 24, 40, Corner.Bottom)));
        }
    }

    /// <summary>Of a long list it shows the part around the last one seen, and in its last cell how many more come.</summary>
    public void Show(IReadOnlyList<LootLook> loot, int seen)
    {
        int first = Math.Clamp(seen - Length + 1, 0, Math.Max(loot.Count - Length, 0)), beyond = loot.Count - first - Length;
        foreach (var (place, (plate, icon, mark, count)) in _cells.Index())
        {
            var shown = first + place < seen ? loot[first + place] : null;
            plate.Object.SetActive(first + place < loot.Count);
            plate.Get<Image>()!.Sprite = Sprites.Get(shown is null ? "lootbox/unseen" : $"rarity/{shown.Rarity.Name()}.cell");
            icon.Object.SetActive(shown is not null);
            mark.Object.SetActive(shown is null);
            mark.Text = beyond > 0 && place == Length - 1 ? $"+{beyond + 1}" : "?";
            count.Text = shown?.Count ?? "";
            if (shown is not null) icon.Sprite = plate.Theme.Sprite(shown.Icon);
            icon.ShowFragment(shown?.Fragment);
        }
    }
}
