namespace Velmora.Game;

/// <summary>The sets that come with the buildings of an event's city, as the shop sees them. Slots count from 1.</summary>
public interface IBuildingSets
{
    /// <summary>Those that the catalogue has for this city.</summary>
    IReadOnlyDictionary<int, CityOffer> Offers { get; }

    /// <summary>Its building stands, and it has not been bought in this event.</summary>
    bool IsOnSale(int slot);

    /// <returns>Its window, ready to open.</returns>
    PanelBase Fill(int slot);

    /// <summary>It has been bought.</summary>
    void Take(int slot);
}
