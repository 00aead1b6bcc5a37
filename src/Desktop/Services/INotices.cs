using Velmora.Game;

namespace Velmora.Desktop;

/// <summary>The place where a desktop shows what programs have to say. Any thread may call it.</summary>
public interface INotices
{
    void Show(Reminder reminder);

    /// <summary>Takes back all of the game's that are still shown.</summary>
    void Clear();
}
