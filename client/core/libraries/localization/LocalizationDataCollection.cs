using System.Text.Json;

namespace Tessary.Client.Core.Libraries.Localization;

/// <summary>
/// The texts of one language, loaded from all files in a folder. Each file is a JSON object that maps keys to texts. Instead
/// of one text, a key can have an array of plural forms. Comments and trailing commas are allowed.
/// </summary>
public sealed class LocalizationDataCollection : IAsset<LocalizationDataCollection>
{
    private static readonly JsonDocumentOptions Lenient =
        new() { AllowTrailingCommas = true, CommentHandling = JsonCommentHandling.Skip };

    public Dictionary<string, LocalizationDataItem> DataItems { get; } = [];

    /// <exception cref="JsonException">
    /// A file of a downloaded bundle is damaged. The texts that ship with the program can replace the bundle. If one of their own
    /// files is damaged, it is skipped and reported, because nothing can replace it.
    /// </exception>
    public static LocalizationDataCollection? Load(AssetLibrary library, string path)
    {
        LocalizationDataCollection? whole = null;
        foreach (var file in library.Source.List(AssetLibrary.FileOf("texts", path, "")))
        {
            whole ??= new LocalizationDataCollection();
            try
            {
                foreach (var item in Parse(library.Source.Read(file)).DataItems)
                    whole.SetKey(item.Key, item.Value);
            }
            catch (JsonException damage) when (library == Stage.Current.Assets)
            {
                ContentMistakes.Report($"{file} is damaged, so its texts stay English: {damage.Message}");
            }
        }

        return whole;
    }

    /// <exception cref="JsonException">The text is not valid JSON, or not a JSON object.</exception>
    public static LocalizationDataCollection Parse(ReadOnlyMemory<byte> json)
    {
        using var document = JsonDocument.Parse(json, Lenient);
        var table = new LocalizationDataCollection();
        if (document.RootElement.ValueKind != JsonValueKind.Object)
            throw new JsonException("A text table must be an object.");
        foreach (var entry in document.RootElement.EnumerateObject())
        {
            string[] forms = entry.Value.ValueKind == JsonValueKind.Array
                ? [.. entry.Value.EnumerateArray().Select(form => form.ToString())]
                : [entry.Value.ToString()];
            table.SetKey(entry.Name, new LocalizationDataItem(forms));
        }

        return table;
    }

    public bool ContainsKey(string key) => DataItems.ContainsKey(key);

    public LocalizationDataItem? GetItem(string key) => DataItems.GetValueOrDefault(key);

    public void SetKey(string key, LocalizationDataItem item) => DataItems[key] = item;
}
