namespace Velmora.Game;

/// <summary>The units from which adverts of one kind come: the usual one, and one that pays better if the settings name it.</summary>
internal sealed class AdUnits(AdInfo.AdType type, string usualName, string highRevenueName)
{
    private readonly string _usual = Find(usualName), _highRevenue = Find(highRevenueName);

    private bool HighRevenueReady => _highRevenue.Length > 0 && Platform.AdMediation.IsReady(_highRevenue);

    public static AdUnits Rewarded() => new(AdInfo.AdType.Rewarded, "rewarded", "high");

    public static AdUnits Interstitial() => new(AdInfo.AdType.Interstitial, "interstitial", "highInter");

    /// <summary>Whether an advert can be shown now. The units that were tried in vain begin to load.</summary>
    public bool Prepare()
    {
        if (HighRevenueReady) return true;
        LoadHighRevenue();
        if (Platform.AdMediation.IsReady(_usual)) return true;
        LoadUsual();
        return false;
    }

    public void Show() => Platform.AdMediation.Show(HighRevenueReady ? _highRevenue : _usual);

    public void LoadAll()
    {
        LoadUsual();
        LoadHighRevenue();
    }

    public void LoadUsual() => Platform.AdMediation.Load(type, _usual);

    public void LoadHighRevenue()
    {
        if (_highRevenue.Length > 0) Platform.AdMediation.Load(type, _highRevenue);
    }

    private static string Find(string name) => Platform.Keys.Adverts.GetKey(name, AdSdkKeys.Platform.Android) ?? "";
}
