using System.Text.Json;
using Tessary.Client.Core.Libraries.Logging;

namespace Tessary.Client.Core.Phones.Bridges;

/// <summary>The JSON that crosses a bridge: members named as in the record, enumerations as numbers.</summary>
internal static class NativeJson
{
    /// <summary>
    /// Null for a text that holds nothing and, after an error line that begins with the complaint, for a broken one.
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
