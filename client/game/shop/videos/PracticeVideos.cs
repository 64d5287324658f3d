using Tessary.Client.Core.Frame.Installers;
using Tessary.Client.Engine.Ui.Dialogs;

namespace Tessary.Client.Game.Shop.Videos;

/// <summary>Called by the window that shows the game's own videos in place of advertisements.</summary>
public interface IMockupVideoAdAgent
{
    void StartMockupAd(string placement);

    void FinishMockupAd();

    void ErrorDuringLoadOfAd();

    void CloseMockupAd();
}

/// <summary>
/// Shows the game's own short videos in place of advertisements. A button simulates a loading error, to test the game's reaction.
/// </summary>
public sealed class PracticeVideos(
    OpenDialogCommand openDialog, IVideoAdManipulator manipulator, IPersistentCoroutineService persistentRoutines)
    : IRewardedVideoNetwork, IMockupVideoAdAgent
{
    private const string Provider = "practice";
    private const float SecondsWithoutVideosAfterError = 60;

    private bool isPlaying;

    public event Action<RewardedVideoError, string>? ShowFailed;

    public event Action<string>? Rewarded;

    public event Action<string>? Opened;

    public event Action<string>? Closed;

    public event Action<bool>? AvailabilityChanged;

    public void Initialize(RewardedVideoOptions options) => AvailabilityChanged?.Invoke(true);

    public void ShowRewardedVideo(string placement)
    {
        // Registers the agent before each video, because a logout removes it from the model.
        manipulator.SetMockupVideoAdAgent(this);
        isPlaying = true;
        Opened?.Invoke(Provider);
        openDialog.Execute(DialogConstants.MockupAdWindow);
    }

    public void OnApplicationPause(bool isPaused)
    {
    }

    public void StartMockupAd(string placement) => TagLog.Log<Tags.VideoAds.AdNetwork>($"A practice video begins in {placement}");

    public void FinishMockupAd()
    {
        if (!isPlaying)
            return;
        Rewarded?.Invoke(Provider);
        CloseMockupAd();
    }

    public void ErrorDuringLoadOfAd()
    {
        if (!isPlaying)
            return;
        isPlaying = false;
        AvailabilityChanged?.Invoke(false);
        ShowFailed?.Invoke(new RewardedVideoError(1, "The player let it fail"), Provider);
        persistentRoutines.StartCoroutine(OfferAgain());
    }

    public void CloseMockupAd()
    {
        if (!isPlaying)
            return;
        isPlaying = false;
        Closed?.Invoke(Provider);
    }

    private IEnumerator OfferAgain()
    {
        yield return new WaitForSeconds(SecondsWithoutVideosAfterError);
        AvailabilityChanged?.Invoke(true);
    }
}
