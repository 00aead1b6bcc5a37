/*
 * Checks a list that makes objects just for the rows near its frame and uses them again while it
 * scrolls. The test class is itself the source: the list asks it for the count, for the template
 * of a row and to fill a cell. Rows are 100 high without gaps and the frame is 250 high, from
 * which the expected numbers follow.
 */
using System.Numerics;
using Velmora.Engine;

namespace Velmora.Game.Tests;

public sealed class VirtualListTests : IDisposable, ILeaderboardListSource, IPrefabSource
{
    private readonly TestHost host = new();
    private readonly VirtualVerticalList list;
    private readonly LeaderboardVirtualItemPrefab template, special;

    public VirtualListTests()
    {
        var canvas = SceneObject.Ui("canvas");
        canvas.Add<Canvas>();
        var area = Area.On(canvas, Theme.Factory);
        template = area.Card().Sized(height: 100).Object.Add<LeaderboardVirtualItemPrefab>();
        special = area.Card().Sized(height: 100).Object.Add<LeaderboardVirtualItemPrefab>();
        special.Object.SetActive(false);
        list = area.Box().At(0, 0, 300, 250).VirtualList<VirtualVerticalList>(template, gap: 0);
        host.Add(canvas);
        host.Step();
    }

    /// <summary>
    /// The setter lets a test shorten the list; the list has to be told by Invalidate.
    /// </summary>
    public int Count { get; private set; } = 100;

    public void Dispose() => host.Dispose();

    /// <summary>
    /// The name records which row a cell shows, and Rows reads it back.
    /// </summary>
    void ILeaderboardListSource.SetIndex(LeaderboardVirtualItemPrefab view, int index) => view.Object.Name = $"row {index}";

    /// <summary>
    /// Row 50 alone has a template of its own; null stands for the list's usual one.
    /// </summary>
    LeaderboardVirtualItemPrefab? IPrefabSource.PrefabAt(int index) => index == 50 ? special : null;

    [Fact]
    public void Only_the_rows_in_sight_and_one_beyond_have_objects_which_travel_with_the_list()
    {
        list.SetSource(this);
        // EndIndex is exclusive: rows 0 to 2 are in sight and row 3 is the one beyond.
        Assert.Equal((0, 4), (list.StartIndex, list.EndIndex));
        var first = list.GetCell(0)!;

        for (int i = 0; i < 20; i++)
        {
            // Twenty steps of 90 lead to 1800, where rows 18 to 20 are in sight; with one more on
            // either side that makes 17 to 21.
            list.ScrollRect!.Position += new Vector2(0, 90);
            host.Step();
        }
        Assert.Equal((17, 22), (list.StartIndex, list.EndIndex));
        Assert.Equal(["row 17", "row 18", "row 19", "row 20", "row 21"], Rows().Order());
        Assert.Equal(-1700, list.GetCell(17)!.Rect.AnchoredPosition.Y);
        Assert.Null(list.GetCell(16));
        // The cell that began as row 0 must be among those now shown, which proves that it was
        // used again.
        Assert.Contains(Enumerable.Range(17, 5), row => list.GetCell(row) == first);
    }

    [Fact]
    public void A_row_is_brought_to_the_middle_as_far_as_the_list_reaches()
    {
        // The middle of row 50 lies at 5050, less half the frame gives 4925. Row 0 stops at 0 and
        // row 99 at 10,000 - 250 = 9750.
        foreach (var (row, place) in new[] { (0, 0f), (50, 4925), (99, 9750) })
        {
            list.SetSourceAndCenterOn(this, row);
            Assert.Equal(place, list.ScrollRect!.Position.Y);
            Assert.NotNull(list.GetCell(row));
        }
    }

    [Fact]
    public void Rows_of_another_template_have_objects_of_their_own_and_a_shorter_list_gives_them_back()
    {
        var made = new List<LeaderboardVirtualItemPrefab>();
        list.CellsActivate = (_, shown, cell) =>
        {
            if (shown) made.Add(cell.Prefab);
        };
        list.SetSourceAndCenterOn(this, 50);
        // Other cells may be made from the usual template, but exactly one from the special one.
        Assert.Single(made, special);

        Count = 2;
        list.Invalidate();
        host.Step();
        Assert.Equal(["row 0", "row 1"], Rows().Order());
        list.RemoveSource();
        Assert.Empty(Rows());
    }

    /// <summary>
    /// Reused cells need not lie in the order of their rows, which is why callers sort the names.
    /// </summary>
    private IEnumerable<string> Rows() => list.ScrollRect!.Content!.Object.Children.Select(row => row.Name);
}
