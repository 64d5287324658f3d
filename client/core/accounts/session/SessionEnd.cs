using Tessary.Client.Core.Communication.Http;
using Tessary.Client.Core.Communication.Requests;
using Tessary.Client.Engine.Ui.Dialogs;

namespace Tessary.Client.Core.Accounts.Session;

/// <summary>Logs the player out of a world (a game server) or a market (a login server).</summary>
public sealed class SessionEnd(
    LoginAttempt attempt, IBackendConnectionInitializer connection, IMarketModelSetters marketSetters,
    IGameStateMachine gameStateMachine, ICoroutineService routines, DoWorldLogoutCommand doWorldLogout,
    DoMasterLogoutCommand doMasterLogout, CleanDialogQueueCommand cleanDialogQueue, CloseAllDialogsCommand closeAllDialogs,
    LogoutSignal.Trigger logout)
{
    public void LeaveWorld(bool switchToLoginScreen)
    {
        attempt.Abandon();
        UnfinishedTraffic.Current.SendAheadOfLogout();
        doWorldLogout.Execute();
        connection.EndSession();
        routines.StopAllCoroutines();
        SceneLoadUtil.ResetSceneLoadingCount();
        cleanDialogQueue.Execute();
        closeAllDialogs.Execute();

        // This signal is fired before the current world is reset, because subscribers may still need the world.
        logout.Fire();
        ErrorTracking.Log($"Player has been logged out. Switch to login screen: {switchToLoginScreen}");
        marketSetters.ResetCurrentWorld();
        GameClock.RemoveAllCalls();
        if (switchToLoginScreen)
            gameStateMachine.GotoState(GameStateId.Login);
    }

    public void LeaveMarket()
    {
        ErrorTracking.Log("Player logs out of Market.");
        attempt.Abandon();
        doMasterLogout.Execute();
        marketSetters.ResetCurrentMarket();
    }
}
