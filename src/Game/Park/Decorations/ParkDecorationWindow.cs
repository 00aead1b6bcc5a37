using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Sells the looks of the fountain, and lets the player choose among those owned.</summary>
[Window]
public sealed class ParkDecorationWindow : PanelBase, ILayout
{
    private readonly List<ParkDecorationUiView> _views = [];

    /// <summary>Hears the id of a decoration that the player owns.</summary>
    public Listeners<string> Chosen { get; } = new();

    public override bool KeepsMoneyInSight => true;

    public override void Initialize() => ViewHolder.AddView(this, 0);

    public void Build(Area area)
    {
        var body = area.In(Theme.Park).Dialog("head.fountain.park").Content.Body(Gap.Medium);
        for (int number = 0; number < ParkDecorations.Count; number++)
        {
            string id = ParkDecorations.IdOf(number);
            var view = body.Add<ParkDecorationUiView>().Named(id);
            view.Initialize(id, () => Chosen.Raise(id));
            _views.Add(view);
        }
    }

    /// <param name="price">In credits of the park.</param>
    public void Sell(string id, int price, Action buy) => _views[ParkDecorations.NumberOf(id) ?? 0].Sell(price, buy);

    /// <param name="owned">Numbers of decorations, as is the active one.</param>
    public void Show(IReadOnlyList<int> owned, int active)
    {
        foreach (var (number, view) in _views.Index()) view.Show(owned.Contains(number), number == active);
    }
}
