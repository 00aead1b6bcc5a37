namespace Velmora.Engine;

/// <summary>Draws what a test has laid out, and real chance after that.</summary>
internal sealed class PlannedChance(IEnumerable<float> shares) : Chance(1)
{
    private readonly Queue<float> _planned = new(shares);

    public override float Value => _planned.TryDequeue(out float share) ? share : base.Value;

    public override int Range(int low, int high) =>
        low != high && _planned.TryDequeue(out float share) ? Math.Min(low + (int)((high - low) * share), high - 1) : base.Range(low, high);
}
