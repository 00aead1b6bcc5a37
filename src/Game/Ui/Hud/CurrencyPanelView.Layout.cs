using Velmora.Engine;

namespace Velmora.Game;

public sealed partial class CurrencyPanelView
{
    private static readonly AnimatorPlan Calling = new AnimatorPlan()
        .State("call", new Clip("call", 1.6).Scale((0, 1), (.2, 1.12), (.5, 1), (1.6, 1)), loops: true);

    public void Build(Area area)
    {
        _layout = area.Row(38).At(42, 34);
        _softItem = _layout.Pill("currency/soft");
        _hardItem = _layout.Pill("currency/hard").Sized(350);
        _currenciesDropdown = area.Add<CurrenciesDropdown>().At(838, 30);
        _miniGameTicketsItem = _currenciesDropdown.Add("ticket/minigame", isShown: false);
        _managerCoinsItem = _currenciesDropdown.Add("currency/manager");
        _medalsItem = _currenciesDropdown.Add("currency/medal", plus: false);
        MedalsHint = _medalsItem.Get<Area>()!.Icon("menu/prestige", 54).At(16, 0, from: Corner.Right).Object;
        _parkSoftItem = _currenciesDropdown.Add("currency/park", isShown: false).Sized(_softItem.Rect.Size.X);
        _buildMat1Item = _currenciesDropdown.Add("material/wood", plus: false, isShown: false);
        _buildMat2Item = _currenciesDropdown.Add("material/bricks", plus: false, isShown: false);
        _dicesItem = _currenciesDropdown.Add("dice/move", isShown: false);
        _ticketsItem = _currenciesDropdown.Add("ticket/advert");
    }

    /// <summary>Adds a button that tells why the coins stand still, hidden. It is seen wherever they are, also over windows.</summary>
    public Button AddWarning(Phrase text)
    {
        var warning = Get<Area>()!.Sticker(text, textSize: TextSize.Small).At(30, 102).Hidden();
        warning.Get<Image>()!.TakesHits = true;
        var button = warning.Object.Add(new Button());
        warning.Object.Add<ClickSound>();
        warning.Object.Add(new Animator { Plan = Calling });
        return button;
    }
}
