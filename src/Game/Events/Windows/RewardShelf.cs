using Velmora.Engine;

namespace Velmora.Game;

/// <summary>A card with rewards side by side; more than three are scrolled. Its tiles are kept for the next rewards.</summary>
internal sealed class RewardShelf : Component, ILayout
{
    public const int Width = 592;

    private const int TileWidth = 152, TileHeight = 178, InSight = 3;

    private readonly List<RewardTile> _tiles = [];
    private Area _head = null!, _strip = null!;
    private TextLabel _note = null!;

    public void Build(Area area)
    {
        var card = area.Sized(Width, 276).Card().Inset();
        _head = card.Box("head").AsRow(10).Across(Gap.Medium, Gap.Small, Gap.Medium, 56);
        _strip = card.Box("tiles").Inset(top: 70).Strip(Gap.Small);
        _note = card.Description(default, TextSize.Medium, TextAlign.Middle).Inset(Gap.Wide, 76, Gap.Wide, Gap.Medium);
    }

    public RewardShelf Headed(string icon, Phrase heading)
    {
        _head.Icon(icon, 56);
        _head.Heading(heading, 36).Fill();
        return this;
    }

    /// <param name="whenEmpty">Said in place of the rewards when there are none.</param>
    public void Show(IReadOnlyList<Prize> prizes, Phrase whenEmpty)
    {
        while (_tiles.Count < prizes.Count) _tiles.Add(_strip.RewardTile(TileWidth).Sized(height: TileHeight));
        _tiles.ShowEach(prizes, static (tile, prize) => tile.Show(prize));
        int edge = prizes.Count > InSight ? Gap.Medium : (Width + Gap.Small - prizes.Count * (TileWidth + Gap.Small)) / 2;
        _strip.Get<HorizontalGroup>()!.Padding = new Padding(edge, edge, 0, 0);
        _note.Say(whenEmpty).Object.SetActive(prizes.Count == 0);
    }
}
