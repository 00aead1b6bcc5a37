namespace Velmora.Game;

/// <summary>Holds back the writes of a piece of work, and then writes each file once, in the order in which they were first asked for.</summary>
internal sealed class WriteBatch
{
    private readonly List<ISaveContainerControl> _due = [];
    private bool _isOpen, _isOver;

    public void Run(Action work)
    {
        _isOpen = true;
        try
        {
            work();
        }
        finally
        {
            _isOpen = false;
            foreach (var container in _due) container.SaveThisContainer();
            _due.Clear();
        }
    }

    /// <summary>Nothing is written from now on.</summary>
    public void End() => _isOver = true;

    /// <summary>False when no work is under way: the container writes at once.</summary>
    public bool Defers(ISaveContainerControl container)
    {
        if (_isOpen && !_due.Contains(container)) _due.Add(container);
        return _isOpen || _isOver;
    }
}
