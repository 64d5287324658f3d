/*
 * Answers the client's platform questions from a fixed platform and a version that a test may
 * change while it runs.
 */
using Tessary.Client.Core.Frame.Devices;

namespace Tessary.Client.Tests.Core.Frame;

/// <summary>A phone for the client to believe it runs on.</summary>
internal sealed class PlayedPlatform(RuntimePlatform platform, string version = "17.0") : IPlatformDataProvider
{
    public Version Version { get; set; } = new(version);

    public bool Is64BitProcess => true;

    public RuntimePlatform GetRuntimePlatform() => platform;

    /// <summary>
    /// Version treats a missing part as lower than 0, so "17.0" does not reach 17.0.0.
    /// </summary>
    public bool IsIosAtLeast(Version least) => platform == RuntimePlatform.IPhone && Version >= least;

    public void Bind(Container container) => container.Bind<IPlatformDataProvider>().ToInstance(this);
}
