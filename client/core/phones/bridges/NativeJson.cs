using System.Text.Json;

namespace Tessary.Client.Core.Phones.Bridges;

/// <summary>
/// Reads the JSON that native plug-ins send. The JSON uses the names of the C# properties, and numbers for enum values.
/// </summary>
internal static class NativeJson
{
    /// <summary>
    /// Returns null for the JSON value null and for damaged JSON. Damaged JSON is also logged, with <paramref name="complaint"/>
    /// before it.
    /// </summary>
    public static T? Read<T>(string json, Enum tag, string complaint) where T : class
    {
        try
        {
            return JsonSerializer.Deserialize<T>(json);
        }
        catch (JsonException exception)
        {
            CoreLogger.Error(tag, $"{complaint}{json}. Exception message: {exception.Message}");
            return null;
        }
    }
}
