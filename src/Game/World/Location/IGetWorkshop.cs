namespace Velmora.Game;

/// <summary>Finds the workshop.</summary>
public interface IGetWorkshop
{
    /// <summary>Not every location has one.</summary>
    WorkshopView? GetWorkshopView();
}
