/*
 * Supplies the text that the version label appends directly to the version number.
 */
namespace Tessary.Client.Core.Frame.Builds;

public static class BuildDebugFlagProvider
{
    public static string Flag => StaticStringFromResourcesProvider.GetStringFromFile("build-debug-flag", trim: true);
}
