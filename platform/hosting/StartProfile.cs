using System.Buffers.Binary;
using System.Numerics;
using System.Runtime;

namespace Tessary.Platform.Hosting;

/// <summary>
/// Notes what code a start needs, so that the next one has it prepared on another core, ahead of the main thread. The notes are
/// the runtime's own. It takes only so many at a time, so a start has several parts.
/// </summary>
/// <remarks>
/// While the runtime writes its notes down, the whole program stands still. So it finds no place for them once there are good
/// ones: those of this very program, taken by a start that had some itself and hence went the usual way. It notes nothing of
/// assemblies that are packed into the program, as in the folder that is given away, so that one does without.
/// </remarks>
public static class StartProfile
{
    private const string Extension = ".profile", Desk = "starting", Notes = "notes";

    private static readonly Lock Gate = new();
    private static readonly Lazy<ulong> Program = new(Identify);
    private static readonly Dictionary<string, bool> HadNotes = [];
    private static string? folder;

    /// <summary>Prepares what the first part of the last start in this folder needed, and begins to take notes.</summary>
    public static void Begin(string dataFolder)
    {
        if (typeof(StartProfile).Assembly.Location == "")
            return;
        lock (Gate)
        {
            Guarded(() =>
            {
                // A start that was killed may have left half of its notes there, so without this there are none at all.
                if (Directory.Exists(Path.Combine(dataFolder, Desk)))
                    Directory.Delete(Path.Combine(dataFolder, Desk), recursive: true);
                folder = dataFolder;
                HadNotes.Clear();
                ProfileOptimization.SetProfileRoot(dataFolder);
                Play("start");
            });
        }
    }

    /// <summary>
    /// Does the same for another part, which begins now. Returns at once, and does nothing outside a start or for a part that it
    /// has had.
    /// </summary>
    public static void GoOn(string part) => Task.Run(() =>
    {
        lock (Gate)
        {
            if (folder is not null)
                Play(part);
        }
    });

    /// <summary>Keeps the notes. Without this, those of the last start remain.</summary>
    public static void End()
    {
        lock (Gate)
        {
            if (folder is null)
                return;
            ProfileOptimization.StartProfile("");
            Guarded(() =>
            {
                var desk = Path.Combine(folder, Desk);
                foreach (var notes in Directory.GetFiles(desk, Notes, SearchOption.AllDirectories))
                {
                    var part = Path.GetFileName(Path.GetDirectoryName(notes)!);
                    File.WriteAllBytes(FileOf(part), new Kept(File.ReadAllBytes(notes), Program.Value, HadNotes[part]).ToBytes());

                    // Older versions had the checksum in a file of its own.
                    File.Delete(FileOf(part) + ".seal");
                }

                Directory.Delete(desk, recursive: true);
            });
            folder = null;
        }
    }

    private static void Play(string part) => Guarded(() =>
    {
        if (!HadNotes.TryAdd(part, false))
            return;
        var room = Directory.CreateDirectory(Path.Combine(folder!, Desk, part));
        var kept = File.Exists(FileOf(part)) ? Kept.FromBytes(File.ReadAllBytes(FileOf(part))) : null;
        if (kept is not null)
            File.WriteAllBytes(Path.Combine(room.FullName, Notes), kept.Notes);
        ProfileOptimization.StartProfile(Path.Combine(Desk, part, Notes));
        if (kept?.Program != Program.Value)
            return;
        HadNotes[part] = true;
        if (kept.IsOfUsualStart)
            room.Delete(recursive: true);
    });

    private static string FileOf(string part) => Path.Combine(folder!, part + Extension);

    // A start without notes is merely slower.
    private static void Guarded(Action work)
    {
        try
        {
            work();
        }
        catch (Exception failure) when (failure is IOException or UnauthorizedAccessException)
        {
            Log.Warning("The start's notes are left out: " + failure.Message);
        }
    }

    private static ulong Identify() => new DirectoryInfo(AppContext.BaseDirectory).EnumerateFiles("*.dll").Aggregate(
        (ulong)typeof(object).Module.ModuleVersionId.GetHashCode(),
        (sum, file) => sum + BitOperations.Crc32C((uint)file.Length, (ulong)file.LastWriteTimeUtc.Ticks));

    /// <summary>
    /// The runtime believes whatever its notes say, and ends the program over damaged ones, so they have a checksum.
    /// </summary>
    internal sealed record Kept(byte[] Notes, ulong Program, bool IsOfUsualStart)
    {
        private const int End = sizeof(ulong) + 1 + sizeof(uint);

        /// <summary>Null for a damaged file.</summary>
        public static Kept? FromBytes(byte[] file)
        {
            if (file.Length < End || BinaryPrimitives.ReadUInt32LittleEndian(file.AsSpan()[^4..]) != SumOf(file.AsSpan()[..^4]))
                return null;
            var end = file.AsSpan()[^End..];
            return new Kept(file[..^End], BinaryPrimitives.ReadUInt64LittleEndian(end), end[sizeof(ulong)] != 0);
        }

        public byte[] ToBytes()
        {
            var file = new byte[Notes.Length + End];
            Notes.CopyTo(file, 0);
            var end = file.AsSpan()[^End..];
            BinaryPrimitives.WriteUInt64LittleEndian(end, Program);
            end[sizeof(ulong)] = IsOfUsualStart ? (byte)1 : (byte)0;
            BinaryPrimitives.WriteUInt32LittleEndian(end[^4..], SumOf(file.AsSpan()[..^4]));
            return file;
        }

        // The libraries' own checksums would take longer to get ready than to compute.
        private static uint SumOf(ReadOnlySpan<byte> bytes)
        {
            var sum = uint.MaxValue;
            foreach (var value in bytes)
                sum = BitOperations.Crc32C(sum, value);
            return sum;
        }
    }
}
