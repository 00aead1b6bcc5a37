using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Reward tiles side by side with a plus between each two; it makes as many as it is given prizes.</summary>
public sealed class RewardRow : Component
{
    [SceneData] private readonly List<RewardTile> tiles = [];
    [SceneData] private readonly List<Image> pluses = [];

    [field: SceneData] internal float TileWidth { get; init; }

    public void Show(IReadOnlyList<Prize> prizes, PrizeState state = PrizeState.Plain)
    {
        while (tiles.Count < prizes.Count) AddTile();
        for (int i = 0; i < tiles.Count; i++)
        {
            bool isUsed = i < prizes.Count;
            tiles[i].Object.SetActive(isUsed);
            if (i > 0) pluses[i - 1].Object.SetActive(isUsed);
            if (isUsed) tiles[i].Show(prizes[i], state);
        }
    }

    private void AddTile()
    {
        var row = Get<Area>()!;
        if (tiles.Count > 0)
        {
            var plus = row.Icon("line/plus", TileWidth * .19f);
            plus.Colour = row.Theme.Text("description").Colour;
            pluses.Add(plus);
        }
        tiles.Add(row.RewardTile(TileWidth));
    }
}
