using System.Globalization;
using System.Text.Json;
using System.Text.Json.Nodes;
using Tessary.World;

namespace Tessary.App;

/// <summary>
/// Translates the messages that the program itself shows, before the client runs or when it cannot start. The language is the one
/// last played in with this data folder, or else the system's.
/// </summary>
internal sealed class Speech(string dataFolder)
{
    public CultureInfo Culture => field ??= IsGerman() ? CultureInfo.GetCultureInfo("de") : CultureInfo.GetCultureInfo("en");

    public string Say(string english) => Culture.Name == "de" ? LocalWorld.InGerman(english) : english;

    private bool IsGerman()
    {
        try
        {
            var preferences = JsonNode.Parse(File.ReadAllBytes(Path.Combine(dataFolder, "preferences.json")));
            if (preferences?["LAST_MARKET_ID"]?.GetValue<string>() is { Length: > 0 } market)
                return market == "de";
        }
        catch (Exception failure) when (failure
            is IOException or UnauthorizedAccessException or JsonException or InvalidOperationException)
        {
            // A new player has no preferences yet. Damaged ones count as none.
        }

        return CultureInfo.CurrentUICulture.TwoLetterISOLanguageName == "de";
    }
}
