using System.Diagnostics;

namespace Tessary.Client.Core.Frame.Builds;

/// <summary>For build tooling. The command is shell code: never put anything into it that came from outside.</summary>
public static class CommandLineUtil
{
    private static readonly TimeSpan ProcessTimeout = TimeSpan.FromMinutes(5);

    /// <summary>Waits for the command, kills it after five minutes, logs what it wrote and returns its exit code.</summary>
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
