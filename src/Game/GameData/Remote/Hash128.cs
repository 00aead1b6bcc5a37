/*
 * Shortens a SHA-256 digest to its first 16 bytes, held as one number, which the nested converter
 * carries through JSON as text.
 */
using System.Buffers.Binary;
using System.Globalization;
using System.Security.Cryptography;
using System.Text.Json;
using System.Text.Json.Serialization;

namespace Velmora.Game;

/// <summary>Tells the contents of two packages apart. In files it stands as 32 hexadecimal digits.</summary>
[JsonConverter(typeof(InJson))]
public readonly record struct Hash128(UInt128 Value)
{
    /// <summary>
    /// Big-endian reading keeps the digest's byte order in the text: a digest beginning 0a ff gives
    /// 0aff.
    /// </summary>
    public static Hash128 Of(byte[] content) => new(BinaryPrimitives.ReadUInt128BigEndian(SHA256.HashData(content)));

    public override string ToString() => Value.ToString("x32", CultureInfo.InvariantCulture);

    private sealed class InJson : JsonConverter<Hash128>
    {
        /// <summary>
        /// Shorter texts pass too, 1f being read as 31. BundleJson.Read turns the JsonException
        /// into null.
        /// </summary>
        public override Hash128 Read(ref Utf8JsonReader reader, Type typeToConvert, JsonSerializerOptions options) =>
            UInt128.TryParse(reader.GetString(), NumberStyles.AllowHexSpecifier, CultureInfo.InvariantCulture, out var value)
                ? new(value)
                : throw new JsonException("That is no hash.");

        public override void Write(Utf8JsonWriter writer, Hash128 value, JsonSerializerOptions options) => writer.WriteStringValue(value.ToString());
    }
}
