/*
 * Drives a virtual list of 100 rows and checks which of them have objects. The test class is
 * itself the source: SetIndex writes the index into the name of the row's object, so the tests can
 * tell from Rows what is shown. Rows are 100 high in a window of 250.
 */
using System.Numerics;
using Velmora.Engine;

namespace Velmora.Game.Tests;

public sealed class VirtualListTests : IDisposable, ILeaderboardListSource
{
    private readonly TestHost _host = new();
    private readonly VirtualLeaderboardList _list;

    public VirtualListTests()
    {
        var area = _host.AddCanvas();
        var template = area.Card().Sized(height: 100).Object.Add<LeaderboardVirtualItemPrefab>();
        _list = VirtualLeaderboardList.Build(area.Box().At(0, 0, 300, 250), template);
        _host.Step();
        _list.SetSource(this);
    }

    public int Count { get; private set; } = 100;

    private IReadOnlyList<SceneObject> Rows => _list.ScrollRect!.Content!.Object.Children;

    public void Dispose() => _host.Dispose();

    void ILeaderboardListSource.SetIndex(LeaderboardVirtualItemPrefab view, int index) => view.Object.Name = $"row {index}";

    [Fact]
    public void Only_the_rows_in_sight_and_one_beyond_have_objects_which_travel_with_the_list()
    {
        // The window shows rows 0 to 2, and row 3 is the one beyond.
        AssertRows(0, 4);
        var first = Rows[0];

        for (int i = 0; i < 20; i++)
        {
            _list.ScrollRect!.Position += new Vector2(0, 90);
            _host.Step();
        }
        // At 20 × 90 = 1800 rows 18 to 20 are in sight, with 17 and 21 beyond them.
        AssertRows(17, 5);
        Assert.Equal(-1700, Rows.Single(static row => row.Name == "row 17").Rect.AnchoredPosition.Y);
        Assert.Contains(first, Rows);
    }

    /// <summary>
    /// Row 50 starts at 5000, less (250 - 100) / 2 gives 4925. Row 0 would give -75 and row 99
    /// 9825, so they stop at 0 and at 10,000 - 250 = 9750.
    /// </summary>
    [Theory]
    [InlineData(0, 0)]
    [InlineData(50, 4925)]
    [InlineData(99, 9750)]
    public void A_row_is_brought_to_the_middle_as_far_as_the_list_reaches(int row, float place)
    {
        _list.AnimateScrollToElement(row, duration: .5f);
        _host.Pass(1);
        Assert.Equal(place, _list.ScrollRect!.Position.Y);
        Assert.Contains(Rows, shown => shown.Name == $"row {row}");
    }

    [Fact]
    public void A_shorter_list_gives_its_rows_back()
    {
        Count = 2;
        _list.Invalidate();
        AssertRows(0, 2);
    }

    /// <summary>
    /// Names are sorted as text, so the expected indexes must have equally many digits.
    /// </summary>
    private void AssertRows(int first, int count) =>
        Assert.Equal(Enumerable.Range(first, count).Select(static row => $"row {row}"), Rows.Select(static row => row.Name).Order());
}
