using System.Buffers.Binary;
using NVorbis;

namespace Tessary.Platform.Audio;

/// <summary>
/// A recording: the Ogg Vorbis file <c>sounds/path.ogg</c>, mono or stereo, at any sample rate. A short sound is decoded once,
/// when it is first heard. A long sound is decoded while it plays.
/// </summary>
public sealed class Sound : IAsset<Sound>
{
    private const float LongestKept = 8;

    private const int LargestPage = 65307;

    private readonly Func<Stream> open;
    private float[]? decoded;

    // Reads the format and the duration from the first and the last page of the file, because a `VorbisReader` would need many
    // milliseconds for the same.
    private Sound(string name, Func<Stream> open)
    {
        Name = name;
        this.open = open;
        using var file = open();
        var start = new byte[Math.Min(file.Length, 64)];
        var end = new byte[Math.Min(file.Length, LargestPage)];
        file.ReadExactly(start);
        file.Seek(-end.Length, SeekOrigin.End);
        file.ReadExactly(end);
        var format = start.AsSpan().IndexOf("\u0001vorbis"u8);
        var lastPage = end.AsSpan().LastIndexOf("OggS"u8);
        if (format < 0 || lastPage < 0)
            throw new FormatException("it is no Ogg Vorbis");
        Channels = start[format + 11];
        SampleRate = BinaryPrimitives.ReadInt32LittleEndian(start.AsSpan(format + 12));
        Duration = (float)BinaryPrimitives.ReadInt64LittleEndian(end.AsSpan(lastPage + 6)) / SampleRate;
    }

    /// <summary>The path by which the <see cref="AssetLibrary"/> loaded the sound.</summary>
    public string Name { get; }

    /// <summary>In seconds.</summary>
    public float Duration { get; }

    internal int Channels { get; }

    internal int SampleRate { get; }

    internal bool IsStreamed => Duration > LongestKept;

    public static Sound? Load(AssetLibrary library, string path)
    {
        var file = AssetLibrary.FileOf("sounds", path, ".ogg");
        if (library.Source.Locate(file) is { } place)
            return new Sound(path, () => File.OpenRead(place));
        return library.Source.Read(file) is { } bytes ? new Sound(path, () => new MemoryStream(bytes, writable: false)) : null;
    }

    internal VorbisReader OpenReader() => new(open());

    /// <summary>All samples, channels interleaved.</summary>
    internal float[] Decode()
    {
        if (decoded is not null)
            return decoded;
        using var reader = OpenReader();
        var samples = new float[reader.TotalSamples * Channels];
        reader.ReadSamples(samples);
        return decoded = samples;
    }
}
