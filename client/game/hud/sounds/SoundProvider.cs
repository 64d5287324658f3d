using System.Text.Json;

namespace Tessary.Client.Game.Hud.Sounds;

/// <summary>Provides the sounds of one group. Each sound is loaded when it is first needed.</summary>
public sealed class SoundProvider(SoundConfiguration bank)
{
    private Dictionary<string, string> Files => field ??= ReadList();

    /// <summary>
    /// Finds the sound whose id consists of the group's prefix and the key. Returns null if there is no such sound.
    /// </summary>
    public Sound? GetClipForKey(string key) => Files.TryGetValue(bank.IdPrefix + key, out var file) ? Load(file) : null;

    public Sound? GetRandomClip() =>
        Files.Count == 0 ? null : Load(Files.Values.ElementAt(Stage.Current.Get<RandomSource>().Range(0, Files.Count)));

    private Sound? Load(string file)
    {
        var clip = Stage.Current.Assets.Load<Sound>($"{bank.Path}/{Path.GetFileNameWithoutExtension(file)}");
        if (clip is null)
        {
            Log.Warning($"Sound not found: {file}");
            ContentMistakes.Report($"The sound {bank.Path}/{file} is missing or damaged");
        }

        return clip;
    }

    private Dictionary<string, string> ReadList()
    {
        var list = $"sounds/{bank.Path}/{bank.FileName}.json";
        var files = new Dictionary<string, string>();
        try
        {
            using var entries = JsonDocument.Parse(Stage.Current.Assets.ReadText(list) ?? "");
            foreach (var entry in entries.RootElement.EnumerateArray())
                files[entry.GetProperty("id").ToString()] = entry.GetProperty("file").ToString();
        }
        catch (Exception damage) when (damage is JsonException or InvalidOperationException or KeyNotFoundException)
        {
            ContentMistakes.Report($"{list} is missing or damaged: {damage.Message}");
        }

        return files;
    }
}
