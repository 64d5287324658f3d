namespace Tessary.Platform.Hosting;

public sealed partial class HeadlessHost
{
    /// <summary>The pretended desktop: set what it answers, and see what the program asked of it.</summary>
    public RecordingDesktop Desktop => (RecordingDesktop)Stage.Get<HostDevice>().Desktop;
}
