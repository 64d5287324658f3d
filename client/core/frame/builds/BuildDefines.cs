using System.Reflection;

namespace Tessary.Client.Core.Frame.Builds;

/// <summary>
/// What kind of build this is. Variants are made with <c>dotnet build -p:BuildSwitches="DEVELOPMENT_BUILD TESTING_CDN"</c>.
/// Without switches, both debug and release builds behave like the version for players.
/// </summary>
public static class BuildDefines
{
    private static readonly string[] Switches = typeof(BuildDefines).Assembly.GetCustomAttributes<AssemblyMetadataAttribute>()
        .Single(entry => entry.Key == "BuildSwitches").Value!.Split(' ', StringSplitOptions.RemoveEmptyEntries);

    public static bool IsAndroid => OperatingSystem.IsAndroid();

    public static bool IsIOS => OperatingSystem.IsIOS();

    public static bool IsSupportedPlatform => true;

    /// <summary>Always false, because the game has no editor.</summary>
    public static bool IsEditor => false;

    public static bool IsAmazonBuild { get; } = Has("AMAZON_BUILD");

    public static bool IsDevelopment { get; } = Has("DEVELOPMENT_BUILD");

    /// <summary>Whether UI nodes get fixed names, so that automated tests can find them. Set at run time.</summary>
    public static bool IsNewUIAutomationActive { get; set; }

    public static bool IsUIAutomationActive { get; } = Has("UI_AUTOMATION");

    public static bool IsUsingTestingCDN { get; } = Has("TESTING_CDN");

    public static bool IsShowingDebugLocalizationInfo { get; } = IsDevelopment && !Has("DISABLE_LOCA_DEBUG_COLOR");

    public static bool IsBugBounty { get; } = Has("BUG_BOUNTY");

    public static bool IsExternalTest { get; } = Has("EXTERNAL_TEST");

    public static bool IsUIDebugFormattingModeActive { get; } = Has("UI_DEBUG_FORMATTING_MODE");

    internal static bool Has(string buildSwitch) => Switches.Contains(buildSwitch);
}
