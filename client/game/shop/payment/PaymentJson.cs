using System.Text.Json;
using System.Text.Json.Serialization;

namespace Tessary.Client.Game.Shop.Payment;

/// <summary>A record that travels as text between the game and a store's plug-in.</summary>
public interface IToJson;

/// <summary>Members keep their names, enumerations are numbers, and what is null is left out.</summary>
public static class PaymentJson
{
    private static readonly JsonSerializerOptions Settings = new() { DefaultIgnoreCondition = JsonIgnoreCondition.WhenWritingNull };

    public static string ToJson<T>(this T record) where T : IToJson => JsonSerializer.Serialize(record, Settings);

    public static string ToJson<T>(this IEnumerable<T> items) => JsonSerializer.Serialize(items, Settings);

    /// <exception cref="JsonException">The text is no such record.</exception>
    public static T Read<T>(string text) where T : class =>
        JsonSerializer.Deserialize<T>(text, Settings) ?? throw new JsonException($"An empty text is no {typeof(T).Name}.");
}
