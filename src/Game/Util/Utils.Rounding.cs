namespace Velmora.Game;

public static partial class Utils
{
    /// <summary>Keeps three digits and turns the rest to zeros; halves go up.</summary>
    public static double Round3dDigitInNumber(double number)
    {
        if (number < 1000)
        {
            int precision = number < 10 ? 100 : number < 100 ? 10 : 1;
            return Math.Truncate(precision * number + .5) / precision;
        }
        if (!double.IsFinite(number)) return number;
        int zeros = 1;
        while (TenPower(zeros + 3) <= number) zeros++;
        return TenPower(zeros) * Math.Truncate(number / TenPower(zeros) + .5);
    }
}
