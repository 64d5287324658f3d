/*
 * Reports Android below API level 22 as too old: 21 is deprecated, 22 is not.
 */
namespace Tessary.Client.Core.Accounts.Versions;

public sealed class AndroidDeprecationService : IOperatingSystemDeprecationService
{
    private const int MinimumSdkLevel = 22;

    public bool IsDeprecated() => !OperatingSystem.IsAndroidVersionAtLeast(MinimumSdkLevel);
}
