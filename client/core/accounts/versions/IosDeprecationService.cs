/*
 * Reports an iOS device as too old when IosHelper does not confirm at least version 12.0.
 */
using Tessary.Client.Core.Frame.Devices;

namespace Tessary.Client.Core.Accounts.Versions;

public sealed class IosDeprecationService : IOperatingSystemDeprecationService
{
    private static readonly Version MinimumSupportedOs = new(12, 0);

    public bool IsDeprecated() => !IosHelper.HasMinimumVersion(MinimumSupportedOs);
}
