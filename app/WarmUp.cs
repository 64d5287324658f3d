using System.Runtime;
using Tessary.Client.Core.Frame.Entry;
using Tessary.Platform.Templates;

namespace Tessary.App;

/// <summary>
/// Most of a start is spent compiling methods at their first call. The runtime notes which ones these were, and at the next
/// start compiles them ahead on another core.
/// </summary>
public static class WarmUp
{
    /// <summary>Notes nothing where the folder cannot be written.</summary>
    public static void Begin(string dataFolder)
    {
        ProfileOptimization.SetProfileRoot(dataFolder);
        ProfileOptimization.StartProfile("start.profile");
        Template.PrepareInBackground(typeof(EntryPoint).Assembly);
    }
}
