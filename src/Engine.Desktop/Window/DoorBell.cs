namespace Velmora.Engine.Desktop;

/// <summary>Lets a second start of the program call the first one to the front: it rings by a file, which the first takes away.</summary>
internal sealed class DoorBell(string folder)
{
    /// <summary>Milliseconds that the first program has to answer, and between two looks.</summary>
    private const int Patience = 2000, Pause = 50;

    private readonly string _file = Path.Combine(folder, "ringing");

    /// <summary>Rings, and tells whether the first program has answered.</summary>
    public bool Ring()
    {
        File.WriteAllBytes(_file, []);
        for (int waited = 0; waited < Patience; waited += Pause)
        {
            Thread.Sleep(Pause);
            if (!File.Exists(_file)) return true;
        }
        return false;
    }

    /// <summary>Whether a second start has rung since this was last asked.</summary>
    public bool Answer()
    {
        if (!File.Exists(_file)) return false;
        File.Delete(_file);
        return true;
    }
}
