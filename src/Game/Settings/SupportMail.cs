using Velmora.Engine;

namespace Velmora.Game;

/// <summary>The letter to the people who help players, with what they need to know of the machine.</summary>
internal static class SupportMail
{
    private static readonly string Rule = new('-', 44);

    /// <param name="dump">Where the copy of the save lies; null without one.</param>
    public static Uri Compose(bool isRateUs, string? dump)
    {
        string subject = LocalizationController.Localize(isRateUs ? "head.support.mail" : "supportrequest.emailhead");
        string[] lines =
        [
            dump is null
                ? LocalizationController.Localize("supportrequest.emailbody.nodump")
                : LocalizationController.Localize("supportrequest.emailbody", dump),
            Rule,
            $"Device-Type: {Platform.Device.Model}",
            $"Device-OS: {Platform.Device.SystemName}",
            $"Build: {Host.Version}({Host.Version.Replace(".", "").TrimStart('0')})",
            $"Experiment group: {RemoteConfigInstance.ExperimentGroup}",
            $"Experiment name: {RemoteConfigInstance.ExperimentName}",
            Rule,
        ];
        string mailbox = Uri.EscapeDataString(Platform.Keys.SupportMailbox).Replace("%40", "@");
        return new Uri($"mailto:{mailbox}{WebService.Query(("subject", subject), ("body", string.Join("\r\n", lines)))}");
    }
}
