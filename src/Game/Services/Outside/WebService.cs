using System.Text.Json;
using System.Text.Json.Serialization;
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>Asks the maker's small services on the web. Whatever goes wrong there, the answer is null; it comes on the main thread.</summary>
internal static class WebService
{
    private const int PatienceSeconds = 30, MostAnswerBytes = 64 * 1024;

    private static readonly JsonSerializerOptions Form = new(JsonSerializerDefaults.Web) { Converters = { new JsonStringEnumConverter() } };

    /// <summary>The address of a service with a path behind it.</summary>
    public static Uri Below(Uri service, string path) => new($"{service.OriginalString.TrimEnd('/')}/{path}", UriKind.RelativeOrAbsolute);

    public static string Query(params IEnumerable<(string Name, string Value)> values) =>
        $"?{string.Join('&', values.Select(static value => $"{value.Name}={Uri.EscapeDataString(value.Value)}"))}";

    /// <summary>The body of the answer, whatever its status.</summary>
    public static async Task<string?> Send(HttpMethod method, Uri address, string? body = null)
    {
        using var client = new HttpClient(Platform.Web, disposeHandler: false) { MaxResponseContentBufferSize = MostAnswerBytes };
        try
        {
            using var request = new HttpRequestMessage(method, address) { Content = body is null ? null : new StringContent(body) };
            var sending = client.SendAsync(request);
            if (await Task.WhenAny(sending, Host.Delay(PatienceSeconds * 1000)) != sending) client.CancelPendingRequests();
            using var response = await sending;
            return await response.Content.ReadAsStringAsync();
        }
        catch (Exception error) when (
            error is HttpRequestException or OperationCanceledException or InvalidOperationException or NotSupportedException)
        {
            return null;
        }
    }

    public static T? Read<T>(string? json) where T : class
    {
        try
        {
            return json is null ? null : JsonSerializer.Deserialize<T>(json, Form);
        }
        catch (JsonException)
        {
            return null;
        }
    }
}
