/*
 * Keeps its tiles and pluses for reuse: Show adds tiles until there are enough, fills the first
 * ones and hides the rest.
 */
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Reward tiles side by side with a plus between each two; it makes as many as it is given prizes.</summary>
public sealed class RewardRow : Component
{
    [SceneData] private readonly List<RewardTile> _tiles = [];
    /// <summary>
    /// One fewer than the tiles, once there are any: the plus at i - 1 belongs before tile i.
    /// </summary>
    [SceneData] private readonly List<Image> _pluses = [];

    [field: SceneData] internal float TileWidth { get; init; }

    public void Show(IReadOnlyList<Prize> prizes, PrizeState state = PrizeState.Plain)
    {
        while (_tiles.Count < prizes.Count) AddTile();
        // Runs past the prizes, so that after three prizes a list of two hides the third tile and
        // second plus.
        for (int i = 0; i < _tiles.Count; i++)
        {
            bool isUsed = i < prizes.Count;
            _tiles[i].Object.SetActive(isUsed);
            if (i > 0) _pluses[i - 1].Object.SetActive(isUsed);
            if (isUsed) _tiles[i].Show(prizes[i], state);
        }
    }

    private void AddTile()
    {
        var row = Get<Area>()!;
        if (_tiles.Count > 0)
        {
            var plus = row.Icon("line/plus", TileWidth * .19f);
            plus.Colour = row.Theme.Text("description").Colour;
            _pluses.Add(plus);
        }
        _tiles.Add(row.RewardTile(TileWidth));
    }
}
