namespace Velmora.Game;

/// <summary>An object that goes on as soon as it has been given what it asked for.</summary>
public interface IInjectable
{
    void OnInjection();
}
