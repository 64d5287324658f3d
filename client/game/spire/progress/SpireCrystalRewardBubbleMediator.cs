/*
 * Keeps one bubble on the crystal that is next. Each crystal in the side panel triggers
 * UpdateVisibility when it refreshes, but only the next one calls SetupBubble, so position and
 * rewards stay as last set until another crystal becomes next.
 */
namespace Tessary.Client.Game.Spire.Progress;

/// <summary>The speech bubble that shows the rewards of the next crystal.</summary>
public sealed class SpireCrystalRewardBubbleMediator : SceneObjectWithSignalSubscriber
{
    [Wired] private readonly SpireCrystalRewardInfoMediator rewardInfo = null!;
    [Wired] private readonly Node overlay = null!;

    [Inject] private readonly ISpireMultiplayerDataProvider progress = null!;

    public void SetupBubble(ISpireCrystalConfig spireCrystalConfig, Vector2 position)
    {
        Node.Position = position;
        rewardInfo.Setup(spireCrystalConfig);
    }

    public void UpdateVisibility()
    {
        Node.SetActive(!progress.PlayerAndFellowshipHaveFinishedSpire());
        overlay.SetActive(progress.PlayerAndFellowshipAreApproachingLastCrystal());
    }
}
