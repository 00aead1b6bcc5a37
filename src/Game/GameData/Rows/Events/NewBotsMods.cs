namespace Velmora.Game;

/// <summary>How fast one rival of the leaderboard earns: a factor for every hour, in each of four spans of an event.</summary>
public class NewBotsMods : IGDDDataTypeInt
{
    public int Index;
    public double ModSoft1, ModSoft2, ModSoft3, ModSoft4;

    public int ID => Index;
}

/// <summary>The pace of rivals for players who have played for long.</summary>
public sealed class NewBotsMods_Old : NewBotsMods;

/// <summary>The pace of the weakest rivals.</summary>
public sealed class ModBotsStage1 : NewBotsMods;

public sealed class ModBotsStage2 : NewBotsMods;

public sealed class ModBotsStage3 : NewBotsMods;

/// <summary>The pace of the strongest rivals.</summary>
public sealed class ModBotsStage4 : NewBotsMods;
