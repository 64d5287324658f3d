using System.Buffers;
using System.Globalization;
using System.Text.Json;

namespace Tessary.Platform.Storage;

/// <summary>
/// Stores small values between runs of the program. This is a stage service that any thread can use. Each key has one text,
/// integer or float. Reading a value as another type gives the fallback. Changes are written to disk by <see cref="Save"/> and
/// when the stage ends.
/// </summary>
public sealed class Preferences : IDisposable
{
    private readonly Lock gate = new();
    private readonly Dictionary<string, object> values = [];
    private readonly string file = Path.Combine(Stage.Current.DataFolder, "preferences.json");
    private readonly bool isLocked;
    private bool changed;

    /// <summary>
    /// Reads the saved file or, if that fails, its copy. If both fail, and at least one of them could not be opened, this run
    /// saves nothing: the unopened file may still be good.
    /// </summary>
    public Preferences()
    {
        var found = TryRead(file);
        var kept = Finding.Missing;
        if (found != Finding.Whole)
            kept = TryRead(Copy);
        changed = kept == Finding.Whole;
        isLocked = !changed && (found == Finding.Locked || kept == Finding.Locked);
        WereFound = found == Finding.Whole || kept == Finding.Whole;
        WereLost = !WereFound && (found != Finding.Missing || kept != Finding.Missing);
    }

    private enum Finding
    {
        Whole,
        Missing,
        Damaged,
        Locked,
    }

    /// <summary>
    /// Whether the values of earlier runs were read. If not, this is the first run, or the files were deleted or cannot be read.
    /// </summary>
    public bool WereFound { get; }

    /// <summary>Whether there are files from earlier runs, but none of them can be read.</summary>
    public bool WereLost { get; }

    private string Copy => file + ".copy";

    public bool HasKey(string key) => Find(key) is not null;

    public string GetString(string key, string fallback = "") => Find(key) as string ?? fallback;

    public int GetInt(string key, int fallback = 0) => Find(key) as int? ?? fallback;

    public float GetFloat(string key, float fallback = 0) => Find(key) as float? ?? fallback;

    /// <summary>Stores the text; null is stored as the empty text.</summary>
    public void SetString(string key, string? value) => Set(key, value ?? "");

    public void SetInt(string key, int value) => Set(key, value);

    public void SetFloat(string key, float value) => Set(key, value);

    public void DeleteKey(string key)
    {
        lock (gate)
            changed |= values.Remove(key);
    }

    public void DeleteAll()
    {
        lock (gate)
        {
            changed |= values.Count > 0;
            values.Clear();
        }
    }

    /// <summary>Writes the file and then its copy, if a value has changed. After a failure, the next call tries again.</summary>
    public void Save()
    {
        lock (gate)
        {
            if (!changed || isLocked)
                return;
            changed = !OnDisk(() =>
            {
                var bytes = Encode();
                WholeFile.Write(file, bytes, ownerOnly: true);
                WholeFile.Write(Copy, bytes, ownerOnly: true, isUrgent: false);
            });
        }
    }

    public void Dispose() => Save();

    private Finding TryRead(string source)
    {
        try
        {
            if (!File.Exists(source))
                return Finding.Missing;
            Read(File.ReadAllBytes(source));
            return Finding.Whole;
        }
        catch (Exception exception) when (exception is JsonException or InvalidOperationException or FormatException)
        {
            values.Clear();
            Log.Error($"The preferences in {source} are damaged: {exception.Message}");
            OnDisk(() => File.Move(source, source + ".damaged", overwrite: true));
            return Finding.Damaged;
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            Log.Error($"The preferences in {source} cannot be read: {exception.Message}");
            return Finding.Locked;
        }
    }

    private object? Find(string key)
    {
        lock (gate)
            return values.GetValueOrDefault(key);
    }

    private void Set(string key, object value)
    {
        lock (gate)
        {
            changed |= !value.Equals(values.GetValueOrDefault(key));
            values[key] = value;
        }
    }

    private bool OnDisk(Action work)
    {
        try
        {
            work();
            return true;
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            Log.Error($"The preferences in {file} cannot be written: {exception.Message}");
            return false;
        }
    }

    // Texts and integers are plain JSON values. A float is stored as a text in an array, because JSON has no infinities and does
    // not tell 2.0 from 2.
    private void Read(byte[] bytes)
    {
        using var document = JsonDocument.Parse(bytes);
        foreach (var entry in document.RootElement.EnumerateObject())
        {
            values[entry.Name] = entry.Value.ValueKind switch
            {
                JsonValueKind.String => entry.Value.GetString()!,
                JsonValueKind.Number => entry.Value.GetInt32(),
                _ => float.Parse(entry.Value.EnumerateArray().Single().GetString() ?? "", CultureInfo.InvariantCulture),
            };
        }
    }

    private ReadOnlySpan<byte> Encode()
    {
        var buffer = new ArrayBufferWriter<byte>();
        using var json = new Utf8JsonWriter(buffer, new JsonWriterOptions { Indented = true });
        json.WriteStartObject();
        foreach (var (key, value) in values)
        {
            switch (value)
            {
                case string text:
                    json.WriteString(key, text);
                    break;
                case int integer:
                    json.WriteNumber(key, integer);
                    break;
                case float number:
                    json.WriteStartArray(key);
                    json.WriteStringValue(number.ToString(CultureInfo.InvariantCulture));
                    json.WriteEndArray();
                    break;
            }
        }

        json.WriteEndObject();
        json.Flush();
        return buffer.WrittenSpan;
    }
}
