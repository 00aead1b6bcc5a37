using Velmora.Engine;

namespace Velmora.Game;

/// <summary>The line above modules that the player picks to use up: what to do, or who will lack what is picked.</summary>
internal sealed class PickingHint(Area column)
{
    private readonly TextLabel _hint = column.Description(size: TextSize.Medium, align: TextAlign.Middle);
    private readonly TextLabel _warning = column.Bad(size: TextSize.Medium, align: TextAlign.Middle);

    public void Show(ModuleChoice choice, Phrase hint)
    {
        var deprived = choice.Deprived;
        _hint.Object.SetActive(deprived is null);
        _warning.Object.SetActive(deprived is not null);
        _hint.Say(hint);
        if (deprived is not null) _warning.Say("needed.office", deprived.Title());
    }
}
