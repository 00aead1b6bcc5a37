namespace Velmora.Game;

/// <summary>Finds the investor.</summary>
public interface IGetInvestorView
{
    InvestorView GetInvestorView();
}
