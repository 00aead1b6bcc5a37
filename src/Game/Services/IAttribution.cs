namespace Velmora.Game;

/// <summary>Tells the maker which adverts bring players, and how far they come.</summary>
public interface IAttribution
{
    void Track(AttributionEvent sent);
}
