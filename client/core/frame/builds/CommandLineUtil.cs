using System.Diagnostics;

namespace Tessary.Client.Core.Frame.Builds;

/// <summary>Runs shell commands for build tools. A command must never contain text from an untrusted source.</summary>
public static class CommandLineUtil
{
    private static readonly TimeSpan ProcessTimeout = TimeSpan.FromMinutes(5);

    /// <summary>Runs the command, logs its output and returns its exit code. After five minutes, the command is killed.</summary>
    public static int RunBashProcess(string command, out string standardOutput)
    {
        using var process = Process.Start(new ProcessStartInfo("/bin/bash", ["-c", command])
        {
            CreateNoWindow = true,
            RedirectStandardOutput = true,
            RedirectStandardError = true,
        })!;

        // Reads both streams at the same time, because a full pipe that nobody reads would block the command.
        var (output, errors) = (process.StandardOutput.ReadToEndAsync(), process.StandardError.ReadToEndAsync());
        if (!process.WaitForExit(ProcessTimeout))
            process.Kill(entireProcessTree: true);
        process.WaitForExit();
        standardOutput = output.Result;
        if (standardOutput.Length > 0)
            Log.Info(standardOutput);
        if (errors.Result.Length > 0)
            Log.Error(errors.Result);
        if (process.ExitCode != 0)
            Log.Error($"Process {command} exit code: {process.ExitCode}");
        return process.ExitCode;
    }
}
