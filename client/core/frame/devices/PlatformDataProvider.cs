/*
 * Answers questions about the platform from the .NET environment, the build defines and IosHelper,
 * without keeping state.
 */
namespace Tessary.Client.Core.Frame.Devices;

public sealed class PlatformDataProvider : IPlatformDataProvider
{
    public bool Is64BitProcess => Environment.Is64BitProcess;

    public bool IsIosAtLeast(Version version) => IosHelper.HasMinimumVersion(version);

    /// <summary>
    /// A build that is neither Android nor iOS counts as Desktop.
    /// </summary>
    public RuntimePlatform GetRuntimePlatform() =>
        BuildDefines.IsAndroid ? RuntimePlatform.Android : BuildDefines.IsIOS ? RuntimePlatform.IPhone : RuntimePlatform.Desktop;
}
