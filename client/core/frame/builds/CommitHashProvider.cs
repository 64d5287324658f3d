/*
 * Supplies the commit hash for the version label, or an empty text if its file does not exist.
 */
namespace Tessary.Client.Core.Frame.Builds;

public static class CommitHashProvider
{
    public static string Hash => StaticStringFromResourcesProvider.GetStringFromFile("git-commit-hash", trim: true);
}
