using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Finds the views of the current scene by their own class and a number, and knows which windows are open.</summary>
public static class ViewHolder
{
    private static readonly Dictionary<(Type Class, int Id), Component> _holder = [];
    private static readonly List<PanelBase> _panelsStack = [];

    static ViewHolder() => Host.AddReset(nameof(ViewHolder), () =>
    {
        Reset();
        AdActive = false;
    });

    /// <summary>The window opened first may be another than before; none when all are closed.</summary>
    public static event Action<PanelBase?>? OnFarPanelChange;

    /// <summary>While an advert plays for a reward, no window closes.</summary>
    public static bool AdActive { get; set; }

    /// <summary>The window on top.</summary>
    public static PanelBase? CurrentPanel => _panelsStack.LastOrDefault();

    /// <summary>The window opened first.</summary>
    public static PanelBase? GetFarPanel => _panelsStack.FirstOrDefault();

    public static bool IsAnyPanelRequireBackground => _panelsStack.Exists(panel => panel.UseDarkBackground);

    /// <summary>Under the given number, or the next free one.</summary>
    public static void AddView(Component view, int id) => AddView(view.GetType(), view, id);

    /// <summary>For a view that others know only by its contract, a class it derives from.</summary>
    public static void AddView(Type contract, Component view, int id)
    {
        while (!_holder.TryAdd((contract, id), view)) id++;
    }

    public static T? GetView<T>(int id = 0) where T : Component => (T?)GetView(typeof(T), id);

    public static Component? GetView(Type view, int id = 0) => _holder.GetValueOrDefault((view, id));

    /// <summary>The first view that keeps a contract, whatever its class.</summary>
    public static T? FindView<T>() where T : class => _holder.Values.OfType<T>().FirstOrDefault();

    /// <summary>In the order in which they were added.</summary>
    public static IReadOnlyList<T> GetAllViews<T>() where T : Component => [.. GetAllViews(typeof(T)).Cast<T>()];

    public static IEnumerable<Component> GetAllViews(Type view) => _holder.Where(held => held.Key.Class == view).Select(held => held.Value);

    public static void Reset()
    {
        _holder.Clear();
        _panelsStack.Clear();
        OnFarPanelChange = null;
    }

    public static void PushPanel(PanelBase panel)
    {
        _panelsStack.Add(panel);
        if (_panelsStack.Count == 1) OnFarPanelChange?.Invoke(panel);
    }

    /// <summary>Takes the top window off.</summary>
    public static PanelBase? PopPanel() => PopPanel(CurrentPanel);

    public static PanelBase? PopPanel(PanelBase? panel)
    {
        if (panel is not null) _panelsStack.Remove(panel);
        if (_panelsStack.Count <= 1) OnFarPanelChange?.Invoke(GetFarPanel);
        return panel;
    }
}
