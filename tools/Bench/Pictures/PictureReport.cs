using SkiaSharp;

namespace Velmora.Bench;

/// <summary>Prints how far the pictures of one folder differ from those of the same name in another.</summary>
internal static class PictureReport
{
    private const int Width = 54, Height = 96;

    public static void Write(string folder, string targets)
    {
        var shares = new List<double>();
        foreach (string file in Directory.GetFiles(folder, "*.png").Order(StringComparer.Ordinal))
        {
            string name = Path.GetFileName(file), target = Path.Combine(targets, name);
            if (!File.Exists(target)) continue;
            shares.Add(Compare(Shrink(file), Shrink(target)));
            Console.WriteLine($"{Path.GetFileNameWithoutExtension(name),-16} {shares[^1],6:0.0} %");
        }
        if (shares.Count > 0) Console.WriteLine($"{"on average",-16} {shares.Average(),6:0.0} %");
    }

    /// <summary>The mean difference of all colour values, in percent of the largest possible.</summary>
    private static double Compare(double[] ours, double[] target) => ours.Zip(target, (a, b) => Math.Abs(a - b)).Average() / 2.55;

    /// <summary>Red, green and blue of each cell of a small grid: the mean of the pixels that fall into it.</summary>
    private static double[] Shrink(string file)
    {
        using var picture = SKBitmap.Decode(file);
        double[] sums = new double[Width * Height * 3];
        int[] counts = new int[Width * Height];
        for (int y = 0; y < picture.Height; y++)
            for (int x = 0; x < picture.Width; x++)
            {
                var colour = picture.GetPixel(x, y);
                int cell = y * Height / picture.Height * Width + x * Width / picture.Width;
                (sums[cell * 3], sums[cell * 3 + 1], sums[cell * 3 + 2]) =
                    (sums[cell * 3] + colour.Red, sums[cell * 3 + 1] + colour.Green, sums[cell * 3 + 2] + colour.Blue);
                counts[cell]++;
            }
        return [.. sums.Select((sum, i) => sum / counts[i / 3])];
    }
}
