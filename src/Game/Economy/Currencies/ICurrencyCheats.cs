namespace Velmora.Game;

/// <summary>Gives testers money and takes it away. Nothing of it is reported or counts towards a task.</summary>
public interface ICurrencyCheats
{
    /// <summary>As many coins as there can be.</summary>
    void AddMoney();
}
