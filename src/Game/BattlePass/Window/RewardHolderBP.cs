/*
 * Stacks the free reward, the level disc and the premium reward into one column of the track, and
 * on Show passes each side on to its own item.
 */
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>One level of the track: its number between the free and the golden reward.</summary>
public sealed class RewardHolderBP : Component, ILayout
{
    private StepDisc _disc = null!;
    private Image _tick = null!;

    public RewardItemBP Free { get; private set; } = null!;
    public RewardItemBP Premium { get; private set; } = null!;

    public void Build(Area area)
    {
        area.Sized(RewardItemBP.Width, 560);
        Free = area.Add<RewardItemBP>().At(0, 0, from: Corner.Top).Named("free");
        Premium = area.Add<RewardItemBP>().At(0, 0, from: Corner.Bottom).Named("premium");
        _disc = area.StepDisc(92).At(0, 0, from: Corner.Middle);
        _tick = area.Icon("sign/tick", 80).At(0, 0, from: Corner.Middle).Named("claimed");
    }

    public void Show(PassLevel level, int reached)
    {
        Free.Show(level.Free);
        Premium.Show(level.Premium);
        // With level 5 reached, 6 is ahead, 5 is current and 4 is done.
        _disc.Show(level.Number, level.Number > reached ? StepState.Ahead : level.Number == reached ? StepState.Current : StepState.Done);
        // Only an open reward holds the tick back; a side that is empty or not yet available does
        // not.
        bool isClaimed = level.Number <= reached && level.Free.State != PassRewardState.Open && level.Premium.State != PassRewardState.Open;
        // Number and tick share the middle, so just one is shown.
        _disc.Label.Object.SetActive(!isClaimed);
        _tick.Object.SetActive(isClaimed);
    }
}
