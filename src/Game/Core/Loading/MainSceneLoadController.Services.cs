/*
 * Settles the player's consent, then starts the attribution and advert services with the result
 * and goes on to fetch the bundles. TrackingAuthorization is the path through it: it runs once the
 * privacy policy is accepted, waits a limited time for the consent form and passes the outcome to
 * InitializeAdjust, which turns the stored purpose string into the flags that are shared. The
 * origin of the player and the installation token are requested on the side, so loading does not
 * wait for them. _isFirstTimeBooted has to be read before this begins, as it decides what is
 * shared first.
 */
using System.Collections;
using System.Text.Json.Nodes;
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>The services that hear where a player comes from, and what they may know.</summary>
public sealed partial class MainSceneLoadController
{
    private const string UserAcceptUMPAgainID = "user_accept_ump_again", PurposeConsents = "IABTCF_PurposeConsents", Unknown = "unknown";

    /// <summary>Seconds that a service has for its answer.</summary>
    private const int Patience = 10;

    /// <summary>Real seconds between the player's consent and the first report.</summary>
    private const double TryLoadingOffset = .25;

    /// <summary>What the player agrees to: adverts that fit the player, and data that are used for it.</summary>
    /// <param name="purposeConsents">A character for each purpose, "0" for a refusal.</param>
    public static (bool AdPersonalization, bool AdUserData) GetDMAParametersFromUMP(string purposeConsents)
    {
        if (purposeConsents.Length > 0) Journal.Milestone($"PURPOSE STRING: {purposeConsents}");
        // Counts from 0, and a string too short for a purpose refuses it. "1011" gives (false,
        // true): the character at 1 refuses personalization, the one at 2 grants user data. A
        // refusal at 0 refuses both.
        bool Agrees(int purpose) => purposeConsents.Length > purpose && purposeConsents[purpose] != '0';
        return Agrees(0) ? (Agrees(1) && Agrees(3), Agrees(2)) : (false, false);
    }

    private IEnumerator TrackingAuthorization()
    {
        yield return null;
        if (Preferences.GetInt(UserAcceptUMPAgainID) == 0)
        {
            // Done once per installation. The mark is flushed before the form opens, so quitting
            // there does not cause a second reset.
            Platform.Consent.Reset();
            Preferences.Set(UserAcceptUMPAgainID, 1);
            Preferences.Flush();
        }
        var consent = AskForConsent();
        yield return InTime(consent);
        yield return Wait.RealSeconds(TryLoadingOffset);

        // Result is read only after success, so a late or failed answer counts as false and
        // neither blocks nor throws here.
        InitializeAdjust(consent is { IsCompletedSuccessfully: true, Result: true });
        AdController.InitializeMaxSdk();
        // Set only now, so a player who quits earlier is still new at the next start. This run
        // keeps using the field, which stays 0.
        Preferences.Set(FirstTimeBooted, 1);
        RefreshInstallationToken();
        yield return LoadBundles();
    }

    /// <summary>Answers whether the player could be asked.</summary>
    private static async Task<bool> AskForConsent()
    {
        string? error = await Platform.Consent.Update(underAgeOfConsent: false);
        if (error is null && Platform.Consent.IsFormAvailable)
        {
            error = await Platform.Consent.ShowFormIfRequired();
            // True means that the form step passed without error, not that the player agreed; the
            // purpose string holds the choices.
            if (error is null) return true;
        }
        if (error is null) Journal.Milestone("CONSENT FORM UNAVAILABLE, CONTINUE LOADING");
        else Journal.Error(error);
        return false;
    }

    private void InitializeAdjust(bool umpAvailable)
    {
        string purposes = umpAvailable ? Preferences.GetText(PurposeConsents) : "";
        Platform.WorldAdverts.SetPrivacy(umpAvailable, purposes);
        // Without a consent answer the flags become eea 0 and both permissions 1, and no stored
        // purposes are used.
        var (personalization, userData) = umpAvailable ? GetDMAParametersFromUMP(purposes) : (true, true);
        var (eea, adPersonalization, adUserData) = (Digit(umpAvailable), Digit(personalization), Digit(userData));
        (string, string, string)[] options =
            [("google_dma", "eea", eea), ("google_dma", "ad_personalization", adPersonalization), ("google_dma", "ad_user_data", adUserData)];

        bool isFirst = _isFirstTimeBooted == 0;
        var service = Platform.Attribution;
        // A first run shares only the general permission here and hands the options to Start as a
        // callback; later runs share them before Start.
        service.ShareData(isFirst ? new DataSharing(true) : new DataSharing(null, options));
        Journal.Milestone($"GOOGLE DMA: EEA: {eea}, AD PERSONALIZATION: {adPersonalization}, AD USER DATA: {adUserData}");
        service.Start(new AttributionOptions(Platform.Keys.AppToken, Platform.IsSandbox, ReadsAdvertisingId: !umpAvailable || purposes.Length > 0),
            isFirst ? () => service.ShareData(new DataSharing(null, options)) : null);
        FindOrigin();
        ReportStart(isFirst);
        StartUpStopwatch.Start(_isFirstTimeBooted);

        static string Digit(bool value) => value ? "1" : "0";
    }

    /// <summary>The first event of a run goes without what the last scene added to all of them.</summary>
    private static void ReportStart(bool isFirst)
    {
        AnalyticsController.ForceFlushSessionCallbackParams();
        Platform.Attribution.RemoveSessionParameters();
        AnalyticsController.ReportLoading(isFirst, "loading started", 0);
    }

    /// <summary>
    /// Not awaited: Network and Campaign change whenever the answer arrives, possibly after the
    /// loading report. A social referrer outranks the network's own names. "unknown" stands for no
    /// answer, "none" for an answer with an empty name.
    /// </summary>
    private static async void FindOrigin()
    {
        var origin = await Platform.Attribution.GetAttribution();
        Journal.Milestone("ATTRIBUTION RECEIVED");
        (AnalyticsController.Network, AnalyticsController.Campaign) = origin switch
        {
            null => (Unknown, Unknown),
            { SocialReferrer.Length: > 0 } => ("Facebook", FindCampaign(origin.SocialReferrer)),
            _ => (OrNone(origin.Network), OrNone(origin.Campaign)),
        };

        static string OrNone(string name) => name.Length > 0 ? name : "none";
    }

    private static string FindCampaign(string referrer)
    {
        try
        {
            var data = JsonNode.Parse(referrer)?["FbReferrerData"];
            // The nested name wins; if it is missing or empty, the flat key is tried.
            return data?["fb_install_referrer"]?["campaign_group_name"]?.GetValue<string>() is { Length: > 0 } name ? name
                : data?["fb_install_referrer_campaign_group_name"]?.GetValue<string>() ?? Unknown;
        }
        catch (Exception error) when (error is System.Text.Json.JsonException or InvalidOperationException)
        {
            // Reached for malformed JSON and for a node of the wrong kind, such as a number in
            // place of the name.
            return Unknown;
        }
    }

    private static async void RefreshInstallationToken()
    {
        await Platform.Analytics.GetInstallationToken(forceRefresh: true);
        Journal.Log("INSTALLATION TOKEN RECEIVED");
    }

    /// <summary>A service that does not answer must not keep the player waiting.</summary>
    private static Task<Task> InTime(Task answer) => Task.WhenAny(answer, Host.Delay(Patience * 1000));
}
