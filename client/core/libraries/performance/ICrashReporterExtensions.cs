using System.Runtime.InteropServices;

namespace Tessary.Client.Core.Libraries.Performance;

/// <summary>Sets up a crash reporter. Each method returns the reporter, so that calls can be chained.</summary>
public static class ICrashReporterExtensions
{
    public static ICrashReporter WithDebugLogging(this ICrashReporter reporter) => reporter;

    /// <summary>
    /// Reports how the program was installed, and the runtime's version. The installer's name is empty, because a desktop has no
    /// app store.
    /// </summary>
    public static ICrashReporter WithDefaultReporting(this ICrashReporter reporter)
    {
        reporter.SetCustomKey("Installer Name", "");
        reporter.SetCustomKey("Engine Version", RuntimeInformation.FrameworkDescription);
        reporter.SetCustomKey("Install Mode", BuildDefines.IsDevelopment ? "DeveloperBuild" : "Unknown");
        return reporter;
    }
}
