namespace Tessary.Client.Core.Libraries.Toolbox;

public static class DebugConsoleOptions
{
    /// <summary>Throws an exception to test the crash reports.</summary>
    public static void ThrowTestException() => throw new Exception("test exception please ignore");
}
