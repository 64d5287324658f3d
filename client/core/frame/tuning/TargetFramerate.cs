/*
 * Copies its frame rate to the host device once, when the component starts.
 */
namespace Tessary.Client.Core.Frame.Tuning;

/// <summary>Limits the game's frame rate.</summary>
public sealed class TargetFramerate : Component
{
    /// <summary>
    /// Set this before the start; a later change does not reach the device.
    /// </summary>
    public int FramesPerSecond { get; set; } = 60;

    protected override void OnStart() => Stage.Get<HostDevice>().TargetFrameRate = FramesPerSecond;
}
