/*
 * Chooses by build platform which check decides whether the operating system is too old, and binds
 * it together with the handler that opens the store. OutdatedPopupConfiguration relies on both:
 * such a check picks the popup, and the injected handler serves its button.
 */
using Tessary.Client.Core.Frame.Devices;

namespace Tessary.Client.Core.Accounts.Versions;

public sealed class AndroidDeprecationService : IOperatingSystemDeprecationService
{
    private const int MinimumSdkLevel = 22;

    /// <summary>
    /// Off Android, IsAndroidVersionAtLeast returns false and the result would be true, so this
    /// class fits Android builds only.
    /// </summary>
    public bool IsDeprecated() => !OperatingSystem.IsAndroidVersionAtLeast(MinimumSdkLevel);
}

/// <summary>Accepts every desktop system.</summary>
public sealed class DefaultDeprecationService : IOperatingSystemDeprecationService
{
    public bool IsDeprecated() => false;
}

public sealed class IosDeprecationService : IOperatingSystemDeprecationService
{
    private static readonly Version MinimumSupportedOs = new(12, 0);

    public bool IsDeprecated() => !IosHelper.HasMinimumVersion(MinimumSupportedOs);
}

public sealed class OperatingSystemDeprecationConfiguration : QuorConfigurationMapping
{
    protected override void BindModels()
    {
        // The first true define wins; a build that is neither iOS nor Android gets the check that
        // always returns false.
        Container.Bind<IOperatingSystemDeprecationService>().ToInstance(
            BuildDefines.IsIOS ? new IosDeprecationService()
            : BuildDefines.IsAndroid ? new AndroidDeprecationService()
            : new DefaultDeprecationService());
        Model<DesktopStoreHandler>().As<IMobileStoreUrlHandler>();
    }
}
