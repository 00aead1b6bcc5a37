using Velmora.Engine;

namespace Velmora.Game;

/// <summary>A dot for each page between two arrows, of which the next says how many things still come. With a single page it is hidden.</summary>
public sealed class Pager : Component
{
    private const float NextWidth = 170;

    private readonly List<Image> _dots = [];
    private string _dot = "";
    private Area _dotRow = null!;
    private Button _previous = null!, _next = null!;
    private int _things;

    public int Page { get; private set; }
    public int PageCount { get; private set; } = 1;

    /// <summary>Another page is to be shown.</summary>
    public Listeners Turned { get; } = new();

    /// <param name="dot">The plate of a page.</param>
    public static Pager In(Area column, string dot)
    {
        var row = column.Centred(Gap.Wide);
        var pager = row.Object.Add(new Pager
        {
            _dot = dot,
            _previous = row.IconButton("sign/next", size: ButtonSize.Small).Named("previous page"),
            _dotRow = row.Row(),
            _next = row.Button(default, Tint.Yellow, "sign/next", ButtonSize.Small).Sized(NextWidth).Named("next page"),
        });
        pager._previous.Sized(NextWidth).Look.Icon!.Turned(180);
        pager._next.Look.Icon!.Object.SiblingIndex = 1;
        pager._previous.Clicked.Add(() => pager.Turn(-1));
        pager._next.Clicked.Add(() => pager.Turn(1));
        return pager;
    }

    /// <summary>Goes to the first page.</summary>
    /// <param name="perPage">At most so many lie on a page. All pages hold about as many, so that no last one is left with a single thing.</param>
    public void Begin(int things, int perPage)
    {
        (_things, PageCount) = (things, (things - 1) / perPage + 1);
        while (_dots.Count < PageCount) _dots.Add(_dotRow.Plate(_dot).Get<Image>()!);
        Object.SetActive(PageCount > 1);
        Show(0);
    }

    /// <summary>Those that belong on the present page.</summary>
    public T[] Cut<T>(IReadOnlyList<T> things)
    {
        int first = FirstOf(Page);
        return [.. things.Skip(first).Take(FirstOf(Page + 1) - first)];
    }

    public void Turn(int pages)
    {
        int page = Math.Clamp(Page + pages, 0, PageCount - 1);
        if (page != Page) Show(page);
    }

    private int FirstOf(int page) => (page * _things + PageCount - 1) / PageCount;

    private void Show(int page)
    {
        Page = page;
        int left = _things - FirstOf(page + 1);
        (_previous.Interactable, _next.Interactable) = (page > 0, left > 0);
        _next.Text = left > 0 ? $"+{left}" : "";
        foreach (var (i, dot) in _dots.Index())
        {
            dot.Object.SetActive(i < PageCount);
            dot.Colour = Colour.White.WithAlpha(i == page ? 1 : .35f);
        }
        Turned.Raise();
    }
}
