namespace Velmora.Game;

/// <summary>One move from its first throw to the car's last stop. It is worked out before a die falls; the board only plays it.</summary>
public sealed record DiceMove(IReadOnlyList<RolledData> Throws, bool IsSuperGame)
{
    public const int SectorCount = 16;

    /// <summary>Doubles must end, whatever the sheet says.</summary>
    public const int MostThrows = 12;

    public int EndSector => Throws[^1].SectorIndex;
    public int Steps => Throws.Sum(static thrown => thrown.Steps);

    /// <summary>Where the throws end; the start pays only for laps.</summary>
    public IEnumerable<int> PaidSectors => Throws.Select(static thrown => thrown.SectorIndex).Where(static sector => sector != 0);

    public int Laps => Throws.Count(static thrown => thrown.FinishPassed);

    public static DiceMove Prediction(
        Rolled first, Func<Rolled> rollAgain, int start, IReadOnlyList<DiceGameRewardDataItem> sectors, bool isSuperGame)
    {
        List<RolledData> throws = [Drive(first, start)];
        while (throws[^1].IsDouble && throws.Count < MostThrows) throws.Add(Drive(rollAgain(), throws[^1].SectorIndex));
        return new DiceMove(throws, isSuperGame);

        RolledData Drive(Rolled rolled, int from)
        {
            var pair = rolled.Variation;
            var thrown = new RolledData((pair.Variation[0], pair.Variation[1]), pair.Steps, from);
            return thrown with { Transition = sectors[thrown.SectorIndex].Transition(isSuperGame) };
        }
    }
}

/// <summary>Where one throw takes the car from a sector.</summary>
/// <param name="Transition">How far the sector that it reaches sends it on; negative for back.</param>
public sealed record RolledData((int First, int Second) Variation, int Steps, int Start, int Transition = 0)
{
    private const int Happy7 = 7;

    /// <summary>It leads to the start, and seven sectors on from there.</summary>
    public bool IsHappy7 => Steps == Happy7;

    /// <summary>The player throws again.</summary>
    public bool IsDouble => Variation.First == Variation.Second && !IsHappy7;

    public bool FinishPassed => IsHappy7 || Start + Steps >= DiceMove.SectorCount;

    public int SectorIndex => (IsHappy7 ? Happy7 : (Start + Steps) % DiceMove.SectorCount) + Transition;

    /// <summary>The stretches that the dice send the car, with a stop after each.</summary>
    public int[] Legs => IsHappy7 ? [DiceMove.SectorCount - Start, Happy7] : [Steps];
}
