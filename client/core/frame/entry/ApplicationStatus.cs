using Tessary.Client.Core.Communication.Requests;

namespace Tessary.Client.Core.Frame.Entry;

/// <summary>Remembers that the program is ending, so that late replies from the server are ignored.</summary>
public sealed class ApplicationStatus : Component
{
    public static bool WasApplicationQuitCalled => Stage.Current.Get<Quit>().WasCalled;

    protected override void OnWake() => Node.KeepAcrossScenes();

    protected override void OnQuit()
    {
        // Waits for the server's replies. The reply to a registration contains the name of the new account, which the player
        // needs in order to return to the new city.
        UnfinishedTraffic.Current.SendBeforeQuitting();
        Stage.Get<Quit>().WasCalled = true;
    }

    private sealed class Quit
    {
        public bool WasCalled { get; set; }
    }
}
