using Velmora.Engine;

namespace Velmora.Game;

/// <summary>The line above modules that the player picks to use up: what to do, or who will lack what is picked.</summary>
internal sealed class PickingHint(Area column)
{
    /// <summary>Of two lines: the modules below stay where they are, whatever is said.</summary>
    private const float Height = 92;

    private readonly TextLabel _hint = column.Description(size: TextSize.Medium, align: TextAlign.Middle).Sized(height: Height);
    private readonly TextLabel _warning = column.Bad(size: TextSize.Medium, align: TextAlign.Middle).Sized(height: Height);

    public void Show(ModuleChoice choice, Phrase hint)
    {
        var deprived = choice.Deprived;
        _hint.Object.SetActive(deprived is null);
        _warning.Object.SetActive(deprived is not null);
        _hint.Say(hint);
        if (deprived is not null) _warning.Say(deprived is PlayerOfficePetItem ? "needed.pet.office" : "needed.recipe.office", deprived.Title());
    }
}
