using System.Runtime.InteropServices;

namespace Tessary.Client.Core.Libraries.Performance;

/// <summary>The set-up steps of a crash reporter; each returns the reporter.</summary>
public static class ICrashReporterExtensions
{
    public static ICrashReporter WithDebugLogging(this ICrashReporter reporter) => reporter;

    /// <summary>Says how the program was installed and what it runs on. No store installs it on a desktop.</summary>
    public static ICrashReporter WithDefaultReporting(this ICrashReporter reporter)
    {
        reporter.SetCustomKey("Installer Name", "");
        reporter.SetCustomKey("Engine Version", RuntimeInformation.FrameworkDescription);
        reporter.SetCustomKey("Install Mode", BuildDefines.IsDevelopment ? "DeveloperBuild" : "Unknown");
        return reporter;
    }
}
