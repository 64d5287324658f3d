using System.Runtime;
using System.Security.Cryptography;

namespace Tessary.Platform.Hosting;

/// <summary>
/// Notes what code a start needs, so that the next one has it prepared on another core, ahead of the main thread. The notes are the
/// runtime's own, which ignores those of another build.
/// </summary>
public static class StartProfile
{
    private const string FileName = "start.profile", SealExtension = ".seal";

    private static string? current;

    /// <summary>Prepares what the last start in this folder needed, and begins to take notes.</summary>
    public static void Begin(string folder)
    {
        var profile = Path.Combine(folder, FileName);
        try
        {
            DropUnlessWhole(profile);
        }
        catch (Exception failure) when (failure is IOException or UnauthorizedAccessException)
        {
            return;
        }

        current = profile;
        ProfileOptimization.SetProfileRoot(folder);
        ProfileOptimization.StartProfile(FileName);
    }

    /// <summary>Keeps the notes. Without this, those of the last start remain.</summary>
    public static void End()
    {
        if (current is null)
            return;
        ProfileOptimization.StartProfile("");
        try
        {
            Seal(current);
        }
        catch (Exception failure) when (failure is IOException or UnauthorizedAccessException)
        {
            // Without a seal the next start takes new ones.
        }
    }

    /// <summary>The runtime believes whatever stands in a profile, and ends the program over a damaged one.</summary>
    internal static void DropUnlessWhole(string profile)
    {
        var seal = profile + SealExtension;
        if (File.Exists(profile) && !(File.Exists(seal) && File.ReadAllText(seal) == DigestOf(profile)))
            File.Delete(profile);
    }

    internal static void Seal(string profile) => File.WriteAllText(profile + SealExtension, DigestOf(profile));

    private static string DigestOf(string file) => Convert.ToHexString(SHA256.HashData(File.ReadAllBytes(file)));
}
