using System.Buffers.Binary;

namespace Tessary.Platform.Devices;

/// <summary>
/// Finds and checks the files of native libraries beside the program. Does not load the libraries, which would delay the start.
/// </summary>
public static class LibraryFiles
{
    private const int HeaderSize = 4096;
    private const byte Elf64 = 2;

    private static readonly EnumerationOptions Everywhere = new() { RecurseSubdirectories = true };

    /// <summary>The path of the library's file, or null if there is none beside the program.</summary>
    public static string? Find(string library) =>
        Directory.EnumerateFiles(AppContext.BaseDirectory, $"*{library}.*", Everywhere).FirstOrDefault();

    /// <summary>
    /// Whether a library file is complete. Linux loads a truncated library too, and ends the program without a message as soon as
    /// the missing part is needed. After a power failure, a file may have its full length but contain only zeros.
    /// </summary>
    public static bool IsWhole(string file)
    {
        try
        {
            using var stream = File.OpenRead(file);
            Span<byte> header = stackalloc byte[HeaderSize];
            stream.ReadExactly(header);
            return header switch
            {
                [0x7F, (byte)'E', (byte)'L', (byte)'F', Elf64, ..] => IsWrittenUpTo(EndOfElf(header), stream),
                [(byte)'M', (byte)'Z', ..] => IsWrittenUpTo(EndOfPe(header), stream),
                _ => header.ContainsAnyExcept((byte)0),
            };
        }
        catch (Exception damage) when (damage is IOException or UnauthorizedAccessException or ArgumentOutOfRangeException)
        {
            return false;
        }
    }

    private static bool IsWrittenUpTo(long end, FileStream stream)
    {
        Span<byte> last = stackalloc byte[HeaderSize];
        stream.Position = end - last.Length;
        stream.ReadExactly(last);
        return last.ContainsAnyExcept((byte)0);
    }

    /// <summary>Finds the end of the section table, which linkers write at the end of the file.</summary>
    private static long EndOfElf(ReadOnlySpan<byte> header) => BinaryPrimitives.ReadInt64LittleEndian(header[0x28..])
        + BinaryPrimitives.ReadUInt16LittleEndian(header[0x3A..]) * BinaryPrimitives.ReadUInt16LittleEndian(header[0x3C..]);

    /// <summary>Finds the end of the last section.</summary>
    private static long EndOfPe(ReadOnlySpan<byte> header)
    {
        const int SectionSize = 40;
        var start = BinaryPrimitives.ReadInt32LittleEndian(header[0x3C..]);
        var count = BinaryPrimitives.ReadUInt16LittleEndian(header[(start + 6)..]);
        var sections = start + 24 + BinaryPrimitives.ReadUInt16LittleEndian(header[(start + 20)..]);
        var last = header[(sections + (count - 1) * SectionSize)..];
        return (long)BinaryPrimitives.ReadUInt32LittleEndian(last[16..]) + BinaryPrimitives.ReadUInt32LittleEndian(last[20..]);
    }
}
