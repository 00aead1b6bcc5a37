namespace Velmora.Game;

/// <summary>Drives one part of the warehouse window. While the window is closed it rests.</summary>
internal abstract class WindowPresenter(WarehouseUiView window)
{
    protected WarehouseUiView Window => window;

    public void Init()
    {
        Connect();
        window.SetOnOpenCallBack(OnOpen);
        window.Rehearse(OnOpen);
    }

    public void Tick()
    {
        if (window.Activated) Refresh();
    }

    /// <summary>Gives the buttons their actions.</summary>
    protected abstract void Connect();

    protected virtual void OnOpen() => Refresh();

    /// <summary>Shows how things stand; called every frame.</summary>
    protected abstract void Refresh();
}
