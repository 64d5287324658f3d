namespace Tessary.Client.Core.Frame.Builds;

/// <summary>
/// The build switches that the game's version label shows. The label contains the sum of their values.
/// </summary>
[Flags]
internal enum BuildSwitches
{
    DISABLE_STORE = 1,
    CONNECT_TO_STAGING_STORE = 2,
    DEVELOPMENT_BUILD = 4,
    LOCA_USE_BYTECODE_IN_EDITOR = 8,
    UI_AUTOMATION = 16,
    ENABLE_PERFORMANCE_TRACKING = 32,
    DISABLE_CRASH_REPORTER = 64,
    BUG_BOUNTY = 128,
    DISABLE_DEBUG_CONSOLE_OPTIONS = 256,
    TESTING_CDN = 512,
    DISABLE_LOCA_DEBUG_COLOR = 1024,
    EXTERNAL_TEST = 2048,
}
