using System.Text.Json;
using Velmora.Engine;

namespace Velmora.Game;

/// <summary>The lists of packages, as they lie on the content host and on the device.</summary>
internal static class BundleJson
{
    private static readonly JsonSerializerOptions Form = new() { RespectNullableAnnotations = true, RespectRequiredConstructorParameters = true };

    public static byte[] Write<T>(T list) => JsonSerializer.SerializeToUtf8Bytes(list, Form);

    /// <summary>None when it is something else.</summary>
    public static T? Read<T>(byte[] json) where T : class
    {
        try
        {
            return JsonSerializer.Deserialize<T>(json, Form) ?? throw new JsonException();
        }
        catch (JsonException)
        {
            Journal.Error("ERROR DESERIALIZING JSON");
            return null;
        }
    }
}
