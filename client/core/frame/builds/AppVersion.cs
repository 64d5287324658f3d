namespace Tessary.Client.Core.Frame.Builds;

public static class AppVersion
{
    /// <summary>The program's version as servers and players see it, such as "1.0.0".</summary>
    public static string Text { get; } = typeof(AppVersion).Assembly.GetName().Version!.ToString(3);
}
