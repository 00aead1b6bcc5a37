using Velmora.Engine;

namespace Velmora.Game;

/// <summary>The line above modules that the player picks to use up: what to do, or who will lack what is picked.</summary>
internal sealed class PickingHint(Area column)
{
    /// <summary>Of two lines: the modules below stay where they are, whatever is said.</summary>
    private const float Height = 92;

    private readonly TextLabel _hint = column.Description(size: TextSize.Medium, align: TextAlign.Middle).Sized(height: Height);
    private readonly TextLabel _warning = column.Bad(size: TextSize.Medium, align: TextAlign.Middle).Sized(height: Height);

    /// <param name="obstacle">Why nothing can come of it yet; that matters more than who will lack what.</param>
    public void Show(ModuleChoice choice, Phrase hint, Phrase obstacle = default)
    {
        var warning = obstacle.IsEmpty ? WarningOf([.. choice.Deprived]) : obstacle;
        _hint.Object.SetActive(warning.IsEmpty);
        _warning.Object.SetActive(!warning.IsEmpty);
        _hint.Say(hint);
        _warning.Say(warning);
    }

    /// <summary>Names all pets, or else all recipes.</summary>
    private static Phrase WarningOf(IOfficeItem[] deprived)
    {
        IOfficeItem[] pets = [.. deprived.OfType<PlayerOfficePetItem>()];
        var (kind, named) = pets.Length > 0 ? ("pet", pets) : ("recipe", deprived);
        if (named.Length == 0) return default;
        return Phrase.Of($"needed.{kind}{(named.Length > 1 ? "s" : "")}.office", OfficeWords.Join(named.Select(static item => item.Title())));
    }
}
