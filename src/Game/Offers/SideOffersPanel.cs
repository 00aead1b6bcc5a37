using Velmora.Engine;

namespace Velmora.Game;

/// <summary>The boosters at the side of the location: those on offer and those that run.</summary>
public sealed partial class SideOffersPanel : Component, ILayout
{
    private readonly List<Booster> _entries = [];

    public Booster GetEntry(SideOfferType type) => _entries[(int)type];

    public void SetOfferEnabled(SideOfferType type, bool enabled) => GetEntry(type).Object.SetActive(enabled);

    public void AddOnClickListener(SideOfferType type, Action listener) => GetEntry(type).Button.Clicked.Add(listener);

    protected override void OnCreate() => ViewHolder.AddView(this, 0);
}
