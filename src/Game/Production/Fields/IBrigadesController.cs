namespace Velmora.Game;

/// <summary>The fields and the people who work there.</summary>
public interface IBrigadesController
{
    /// <summary>In the order in which they were bought.</summary>
    IReadOnlyList<IFieldController> Fields { get; }

    IBrigade PickersBrigades { get; }

    IBrigade WateringManBrigades { get; }
}
