namespace Velmora.Game;

/// <summary>Drives one part of the warehouse window. While the window is closed it rests.</summary>
internal abstract class WindowPresenter
{
    [Inject] protected WarehouseUiView Window { get; private set; } = null!;

    public void Init()
    {
        Connect();
        Window.SetOnOpenCallBack(OnOpen);
        Window.Rehearse(OnOpen);
    }

    public void Tick()
    {
        if (Window.Activated) Refresh();
    }

    /// <summary>Gives the buttons their actions.</summary>
    protected abstract void Connect();

    protected virtual void OnOpen() => Refresh();

    /// <summary>Shows how things stand; called every frame.</summary>
    protected abstract void Refresh();
}
