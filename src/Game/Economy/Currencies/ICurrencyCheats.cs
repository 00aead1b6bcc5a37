namespace Velmora.Game;

/// <summary>Gives testers money.</summary>
public interface ICurrencyCheats
{
    /// <summary>As many coins as there can be.</summary>
    void AddMoney();
}
