namespace Velmora.Game.Tests;

/// <summary>Finds the fields in a whole game.</summary>
internal sealed class Farming
{
    [Inject] private IBrigadesController _brigades = null!;

    public static BrigadesCoordinationController Running => (BrigadesCoordinationController)EntryPoint.DirectInjectNow<Farming>()._brigades;
}
