using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Offers the building material that the next stage lacks, for crystals.</summary>
[Window]
public sealed class InsufficientMaterialsWindow : PanelBase, ILayout
{
    private RewardRow _deficits = null!;
    private TextLabel _dailyCountText = null!;
    private HardMoneyButton _hardMoneyButton = null!;

    public InsufficientMaterialsWindow() => ReplaceOthers = false;

    public override bool KeepsMoneyInSight => true;

    public void Build(Area area)
    {
        var body = area.Dialog("head.materials.workshop").Content.Body(edge: Gap.Wide);
        body.Message("desc.materials.workshop");
        _deficits = body.Rewards(tileWidth: 260);
        _dailyCountText = body.Description(align: TextAlign.Middle);
        _hardMoneyButton = body.Centred().Price<HardMoneyButton>(ButtonSize.Large).Sized(420).Named("buy");
    }

    public override void Initialize() => ViewHolder.AddView(this, 0);

    public void Activate(MaterialOffer offer, Action onClick)
    {
        (string Reward, int Amount)[] deficits = [("BM1", offer.Amounts.Material1), ("BM2", offer.Amounts.Material2)];
        _deficits.Show([.. deficits.Where(static deficit => deficit.Amount > 0).Select(static deficit => Prize.Of(deficit.Reward, deficit.Amount))]);
        _dailyCountText.Say(Phrase.Plain("{0}\n{1}", Phrase.Of("limit.materials1", offer.Allowance.Material1),
            Phrase.Of("limit.materials2", offer.Allowance.Material2)));
        _hardMoneyButton.onClick.Clear();
        _hardMoneyButton.onClick.Add(onClick);
        _hardMoneyButton.SetPrice(offer.Price);
        Activate();
        InputFeed.Ignore(SecondThoughts.ReadingTime); // its price may lie where "Build" was
    }
}
