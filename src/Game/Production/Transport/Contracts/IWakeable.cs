namespace Velmora.Game;

/// <summary>The view of a vehicle that can sleep.</summary>
public interface IWakeable
{
    int Id { get; }

    /// <summary>The share of its active time that is left.</summary>
    float ActivityValue { get; set; }

    void SetID(int id);

    void SetActivityIndicator(bool visible, bool activated);

    void ShowSleepingFx(bool value);
}
