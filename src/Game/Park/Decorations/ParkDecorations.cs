namespace Velmora.Game;

/// <summary>The looks of the fountain: which of them the player owns, and which one it wears.</summary>
public sealed class ParkDecorations
{
    /// <summary>The first one is there from the start; the shop sells the others.</summary>
    public const int Count = 5;

    private const string Prefix = "Decoration";

    private readonly DbValue<ParkDecorationsSnapshot> _saved;
    private readonly List<int> _owned;

    [Inject] private ParkDecorationWindow _window = null!;

    internal ParkDecorations(DbValue<ParkDecorationsSnapshot> saved)
    {
        _saved = saved;
        _owned = saved.Value.UnlockedDecorations ??= [];
        if (!_owned.Contains(0)) _owned.Add(0);
    }

    /// <summary>Also the key of its name.</summary>
    public static string IdOf(int number) => $"{Prefix}{number}";

    /// <summary>The thing of that name is one of them.</summary>
    public static bool IsId(string name) => name.StartsWith(Prefix, StringComparison.Ordinal);

    /// <summary>Also the name of its picture.</summary>
    public static string ModelOf(string id) => $"park/decoration.{NumberOf(id) ?? 0}";

    internal static int? NumberOf(string id) => id.Any(char.IsDigit) ? id.ExtractInt() : null;

    internal void Init() => _window.Chosen.Add(Activate);

    /// <summary>The park's scene has just come.</summary>
    internal void DressFountain()
    {
        if (ParkLocationView.TryGetFountainView(out var fountain)) fountain.SetLvlInstant(_saved.Value.ActiveDecoration);
    }

    internal void OpenWindow()
    {
        _window.Show(_owned, _saved.Value.ActiveDecoration);
        _window.Activate();
    }

    internal bool IsPurchased(string id) => NumberOf(id) is { } number && _owned.Contains(number);

    internal void Purchase(string id)
    {
        if (NumberOf(id) is not (> 0 and var number)) return;

        if (!_owned.Contains(number)) _owned.Add(number);
        Activate(id);
    }

    private void Activate(string id)
    {
        if (NumberOf(id) is not { } number) return;

        _saved.Value.ActiveDecoration = number;
        _saved.Save();
        _window.Show(_owned, number);
        if (!ParkLocationView.TryGetFountainView(out var fountain)) return;

        fountain.SetLvlAnimated(number);
        _window.Close();
    }
}
