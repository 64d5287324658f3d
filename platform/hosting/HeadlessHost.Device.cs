namespace Tessary.Platform.Hosting;

public sealed partial class HeadlessHost
{
    /// <summary>A simulated desktop. A test can set its properties, and see which methods the program has called.</summary>
    public RecordingDesktop Desktop => (RecordingDesktop)Stage.Get<HostDevice>().Desktop;
}
