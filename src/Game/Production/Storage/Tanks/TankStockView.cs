/*
 * Shows a number of goods as objects at fixed places, filled from the first on. Build makes one
 * hidden holder for each place; Show is then given the whole count, not a change, hides the
 * holders beyond it and has Drop fill the empty ones below it.
 */
using System.Numerics;
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>The boxes or the capsules beside a tank. Each new one drops into its place.</summary>
public sealed class TankStockView : Component
{
    private const float DropHeight = 3, DropSeconds = .18f;

    /// <summary>
    /// Shares its index with _places, so both need the same length and order.
    /// </summary>
    [SceneData] private SceneObject[] _holders = [];
    [SceneData] private Vector3[] _places = [];
    [SceneData] private ProducePoolType _produce;
    [SceneData] private string _sound = "";
    [SceneData] private CityAudioSource _audioSource = null!;

    /// <summary>
    /// The last count shown, even beyond the number of places; NextPlace limits it. After a fall
    /// from 3 to 2 it points at index 2, the place just emptied.
    /// </summary>
    private int _count;

    /// <summary>Where the next one will lie, and the last one was taken from.</summary>
    public Vector3 NextPlace => Pose.ToWorld(_places[Math.Min(_count, _places.Length - 1)]);

    /// <param name="places">In the order in which they are filled.</param>
    public static TankStockView Build(SceneObject tank, ProducePoolType produce, string sound, float scale, float yaw, IEnumerable<Vector3> places)
    {
        var stock = new SceneObject($"stock of {produce}", tank);
        return stock.Add(new TankStockView
        {
            _places = [.. places],
            _holders = [.. places.Select(_ => Holder())],
            _produce = produce,
            _sound = sound,
            _audioSource = stock.Add(new CityAudioSource()),
        });

        SceneObject Holder()
        {
            var holder = new SceneObject("place", stock);
            holder.Pose.LocalScale = new(scale);
            holder.Pose.LocalAngles = new(0, yaw, 0);
            holder.SetActive(false);
            return holder;
        }
    }

    public void Show(int count)
    {
        // Compared before _count is overwritten: a rise sounds once, however many are added, and a
        // fall is silent.
        if (count > _count) AudioController.CallTriggerAt(_sound, _audioSource);
        _count = count;
        for (int i = 0; i < _holders.Length; i++)
        {
            // Going from 2 to 4 leaves holders 0 and 1 untouched and drops 2 and 3.
            if (i >= count) _holders[i].SetActive(false);
            else if (!_holders[i].ActiveSelf) Drop(_holders[i], _places[i]);
        }
    }

    private void Drop(SceneObject holder, Vector3 place)
    {
        holder.SetActive(true);
        ProducePoolController.Instance.AddToStorage(_produce, holder);
        // A holder used before still lies at its place, so it is lifted anew.
        holder.Pose.LocalPosition = place + Vector3.UnitY * DropHeight;
        holder.Pose.MoveLocalTo(place, DropSeconds).With(Ease.InQuad);
    }
}
