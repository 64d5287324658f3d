namespace Tessary.Client.Core.Frame.Devices;

public sealed class PlatformDataProvider : IPlatformDataProvider
{
    public bool Is64BitProcess => Environment.Is64BitProcess;

    public RuntimePlatform GetRuntimePlatform() =>
        BuildDefines.IsAndroid ? RuntimePlatform.Android : BuildDefines.IsIOS ? RuntimePlatform.IPhone : RuntimePlatform.Desktop;
}
