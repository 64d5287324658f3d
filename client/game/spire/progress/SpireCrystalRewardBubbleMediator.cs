namespace Tessary.Client.Game.Spire.Progress;

/// <summary>Shows at the next crystal what it holds.</summary>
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
