using Velmora.Engine;

namespace Velmora.Game;

/// <summary>What a module would replace or has replaced, and what the player wins and loses by that.</summary>
internal sealed class SlotComparison : Component, ILayout
{
    private const float CellSize = 108;

    private PlayerOfficeItemView _former = null!;
    private TextLabel _name = null!, _equality = null!;
    private (Area Row, TextLabel Name, TextLabel Gain, TextLabel Loss)[] _changes = [];

    public void Build(Area area)
    {
        var row = area.AsColumn().FitHeight().CardRow();
        _former = PlayerOfficeItemView.Build(row, CellSize);
        var words = row.Column(Gap.Tight).Fill();
        _name = words.Heading(size: TextSize.Medium);
        _equality = words.Description("same.office");
        _changes = [.. Enumerable.Range(0, 2 * ModuleHead.MostEffects).Select(_ => AddChange(words.Row()))];
    }

    /// <param name="former">None in front of an empty slot; the module itself when it stands there already.</param>
    public void Show(PlayerOfficeModuleItem module, PlayerOfficeModuleItem? former)
    {
        Object.SetActive(former is not null && former != module);
        if (!Object.ActiveSelf) return;

        _former.Show(OfficeCell.Of(former!));
        _name.Say(module.IsEquipped ? "replaced.office" : "replaces.office", former!.Title());
        var changes = module.ChangesAfter(former!);
        _equality.Object.SetActive(changes.Length == 0);
        foreach (var (i, (row, name, gain, loss)) in _changes.Index())
        {
            row.Object.SetActive(i < changes.Length);
            if (i >= changes.Length) continue;

            var (effect, more) = changes[i];
            name.Say(effect.Title());
            gain.Object.SetActive(more > 0);
            loss.Object.SetActive(more < 0);
            (more > 0 ? gain : loss).Say(effect.Amount(more));
        }
    }

    private static (Area, TextLabel, TextLabel, TextLabel) AddChange(Area row) =>
        (row, row.Description().Fill(), row.Good(size: TextSize.Medium), row.Bad(size: TextSize.Medium));
}
