using System.Buffers.Binary;
using NVorbis;

namespace Tessary.Platform.Audio;

/// <summary>
/// A recording: the Ogg Vorbis file <c>sounds/path.ogg</c>, mono or stereo, at any rate. A short one is decoded once, when it is
/// first heard; a long one while it plays. Neither happens on the frame's thread.
/// </summary>
public sealed class Sound : IAsset<Sound>
{
    private const float LongestKept = 8;

    private readonly byte[] file;
    private float[]? decoded;

    private Sound(string name, byte[] file)
    {
        (Name, this.file) = (name, file);
        using var reader = OpenReader();
        (Channels, SampleRate, Duration) = (reader.Channels, reader.SampleRate, (float)SamplesIn(file) / reader.SampleRate);
    }

    /// <summary>The path it was loaded by.</summary>
    public string Name { get; }

    /// <summary>In seconds.</summary>
    public float Duration { get; }

    internal int Channels { get; }

    internal int SampleRate { get; }

    internal bool IsStreamed => Duration > LongestKept;

    public static Sound? Load(AssetLibrary library, string path) =>
        library.Source.Read(AssetLibrary.FileOf("sounds", path, ".ogg")) is { } bytes ? new Sound(path, bytes) : null;

    internal VorbisReader OpenReader() => new(new MemoryStream(file, writable: false));

    // The last page says how many there are until its end. The reader would go through all pages for that.
    private static long SamplesIn(byte[] file) =>
        BinaryPrimitives.ReadInt64LittleEndian(file.AsSpan(file.AsSpan().LastIndexOf("OggS"u8) + 6));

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
