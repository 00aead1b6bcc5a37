using Velmora.Game;

namespace Velmora.Driver;

/// <summary>Grows the tree on each field of a city that pays its pickers best. At home everything stays as it grows.</summary>
internal sealed class PlantingHabit : PlayerHabit
{
    [Inject] private IBrigadesController _brigades = null!;
    [Inject] private ICityEvents _cityEvents = null!;
    [Inject] private IPrestige _prestige = null!;
    [Inject] private ITrees _trees = null!;

    public override void Act()
    {
        if (Player.City == CityEventType.None) return;
        var fields = ((BrigadesCoordinationController)_brigades).Fields;
        var best = new TreeCards(Game.Tables<BerryGenerationDataContainer>(), _cityEvents, _prestige, _trees).All(fields.Count)
            .Where(static card => card.State == BushUIViewState.Available).MaxBy(static card => card.Data!.IncomeMod)!.Data!;
        if (fields.FirstOrDefault(field => field.CurrentTreeParameters != best) is not { } field || !Hands.TryAct()) return;
        field.UpdateBushModels(best);
        Player.Diary.NoteFirst($"{best.TreeID} on field {field.Id + 1}");
    }
}
