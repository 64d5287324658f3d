using Tessary.Client.Core.Communication.Requests;

namespace Tessary.Client.Core.Frame.Entry;

/// <summary>Notes that the program is ending, so that replies which arrive from then on can be dropped.</summary>
public sealed class ApplicationStatus : Component
{
    public static bool WasApplicationQuitCalled => Stage.Current.Get<Quit>().WasCalled;

    protected override void OnWake() => Node.KeepAcrossScenes();

    protected override void OnQuit()
    {
        // Waits for the server's replies: without the reply to a registration, the player could not return to the new city.
        UnfinishedTraffic.Current.SendBeforeQuitting();
        Stage.Get<Quit>().WasCalled = true;
    }

    private sealed class Quit
    {
        public bool WasCalled { get; set; }
    }
}
