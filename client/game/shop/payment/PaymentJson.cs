using System.Text.Json;
using System.Text.Json.Serialization;

namespace Tessary.Client.Game.Shop.Payment;

/// <summary>A record that the game and a store's plug-in exchange as JSON.</summary>
public interface IToJson;

/// <summary>Converts records to and from JSON. Enumerations are written as numbers, and null values are left out.</summary>
public static class PaymentJson
{
    public static string ToJson<T>(this T record) where T : IToJson =>
        JsonSerializer.Serialize(record, PaymentForm.Default.Options);

    public static string ToJson<T>(this IEnumerable<T> items) => JsonSerializer.Serialize(items, PaymentForm.Default.Options);

    /// <exception cref="JsonException">The text is not a valid record of this type.</exception>
    public static T Read<T>(string text) where T : class =>
        JsonSerializer.Deserialize<T>(text, PaymentForm.Default.Options)
        ?? throw new JsonException($"An empty text is no {typeof(T).Name}.");
}

[JsonSourceGenerationOptions(DefaultIgnoreCondition = JsonIgnoreCondition.WhenWritingNull)]
[JsonSerializable(typeof(IEnumerable<string>))]
[JsonSerializable(typeof(List<string>))]
[JsonSerializable(typeof(PaymentConfiguration))]
[JsonSerializable(typeof(IEnumerable<PaymentProduct>))]
[JsonSerializable(typeof(List<PaymentProduct>))]
[JsonSerializable(typeof(IEnumerable<PaymentPurchase>))]
[JsonSerializable(typeof(List<PaymentPurchase>))]
[JsonSerializable(typeof(PaymentPurchaseError))]
internal sealed partial class PaymentForm : JsonSerializerContext;
