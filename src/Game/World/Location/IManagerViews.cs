namespace Velmora.Game;

/// <summary>The managers who have a place of their own in the location.</summary>
public interface IManagerViews
{
    bool HasManagerView(string id);

    void SetManagerViewActive(string id, bool value);

    ManagerModelEffect ManagerEffect(string type);
}
