using Velmora.Engine;
using Velmora.Game;

namespace Velmora.Driver;

/// <summary>Tells when the disk was last forced to hold the save: each time its backup is written anew.</summary>
public static class LastFlush
{
    public static DateTime Time
    {
        get
        {
            DiskWork.Await();
            return File.GetLastWriteTimeUtc(SaveBackup.BackupPath);
        }
    }
}
