/*
 * Restarts the asset download in the foreground and shows its progress scene. Load starts the
 * download before the scene, so files already arrive while the scene loads. The screen is kept
 * awake between Enter and Exit.
 */
using Tessary.Client.Core.Content.Downloads;

namespace Tessary.Client.Core.Frame.GameStates.Startup;

/// <summary>
/// Downloads missing assets at full speed and shows the download screen. When the download is complete, that screen opens the
/// next state.
/// </summary>
public sealed class DownloadGameState(
    IQuorAssetDownloadManager downloadManager, IQuorAssetDownloader downloader, IAssetDownloadStatusDataProvider status)
    : GameState(GameStateId.Download)
{
    public override IEnumerator Load()
    {
        yield return base.Load();
        // A download may already run in the background, as StartupGameState starts one. It is
        // paused first, so that the call below can start it again with the foreground behavior.
        if (status.State == DownloaderState.Running)
        {
            ErrorTracking.Log("Abort already running downloader to switch it to foreground");
            downloader.Pause(DownloadStopReason.PauseToRestart);
        }

        downloadManager.StartDownloading(DownloadBehavior.Foreground);
        yield return SceneLoadUtil.LoadSceneAdditiveAsync(SceneNames.Download);
        SceneLoadUtil.SetActiveScene(SceneNames.Download);
    }

    public override void Enter()
    {
        base.Enter();
        Stage.Current.Get<HostDevice>().KeepScreenAwake = true;
    }

    public override void Exit()
    {
        base.Exit();
        Stage.Current.Get<HostDevice>().KeepScreenAwake = false;
    }

    public override IEnumerator Unload(IGameState nextState)
    {
        yield return base.Unload(nextState);
        yield return SceneLoadUtil.UnloadSceneIfLoaded(SceneNames.Download);
    }
}
