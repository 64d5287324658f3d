using System.Globalization;
using System.Text.Json;
using System.Text.Json.Nodes;
using Tessary.World;

namespace Tessary.App;

/// <summary>
/// What the program says by itself, before or without the client, in the language that was played in last with this data folder,
/// or else in the system's.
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
