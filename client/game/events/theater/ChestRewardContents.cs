/*
 * Fills the dialogs that present a chest's rewards. One content receives the chest config directly
 * and leaves the reaction to its accept button to a subscriber. The other receives a chest id,
 * looks the config up and closes itself. Its Show method is the point where a subclass can arrange
 * the rewards differently, as the variant with separate tokens does. Both pass the rewards to a
 * RewardsView and then play the sound for a small reward.
 */
using Tessary.Client.Engine.Ui.Dialogs.Windows;
using Tessary.Client.Game.Events.Chests;
using Tessary.Client.Game.Hud.Sounds;
using Tessary.Client.Game.Rewards;

namespace Tessary.Client.Game.Events.Theater;

/// <summary>Shows the rewards of a chest that was opened and collected in one step.</summary>
public sealed class OpenAndCollectCurrencyEventChestRewardContent : AbstractContent<OpenAndCollectEventRewardDialogParams>
{
    [Wired] private readonly RewardsView rewardsView = null!;
    [Wired] private readonly Button acceptButton = null!;
    [Wired] private readonly Text? headerText;
    [Wired] private readonly TheaterEventChestSpriteMediator? eventChestSpriteMediator;

    [Inject] private readonly PlayButtonSoundCommand playSound = null!;

    /// <summary>
    /// Raised with this content as argument. A click does nothing else here, so whoever opens the
    /// content has to subscribe and decide whether to close it or show more.
    /// </summary>
    public event Action<OpenAndCollectCurrencyEventChestRewardContent>? AcceptClicked;

    public void SetRewards(IReadOnlyList<IReward> rewards) => rewardsView.SetRewards(rewards);

    protected override void SetupUI()
    {
        base.SetupUI();
        acceptButton.Clicked += () => AcceptClicked?.Invoke(this);
    }

    /// <summary>
    /// Works without a chest config too: the header and chest picture are then hidden, while the
    /// rewards and the sound follow as usual.
    /// </summary>
    protected override void UpdateUIWithData(OpenAndCollectEventRewardDialogParams data)
    {
        headerText?.Node.SetActive(data.ChestConfig is not null);
        eventChestSpriteMediator?.Node.SetActive(data.ChestConfig is not null);
        if (data.ChestConfig is { } chest)
        {
            headerText?.Text = this._("MOBILE_149|%s opened:", chest.Name);
            eventChestSpriteMediator?.UpdateChestSprite(chest);
        }

        SetRewards(data.ChestRewardGroup.OpenedChestRewards);
        playSound.Execute(ButtonClickType.SMALL_REWARD);
    }
}

/// <summary>Shows the rewards of an opened chest.</summary>
public class OpenCurrencyEventChestRewardContent : AbstractContent<OpenCurrencyEventRewardDialogParams>
{
    [Wired] private readonly Button closeButton = null!;
    [Wired] private readonly Text? headerText;
    [Wired] private readonly TheaterEventChestSpriteMediator? eventChestSpriteMediator;

    [Inject] private readonly IChestsDataProvider chests = null!;
    [Inject] private readonly PlayButtonSoundCommand playSound = null!;

    [Wired]
    protected RewardsView RewardsView { get; private set; } = null!;

    protected override void SetupUI()
    {
        base.SetupUI();
        closeButton.Clicked += Close;
    }

    /// <summary>
    /// Sealed so that subclasses change only Show. The chest lookup before it and the sound after
    /// it stay the same for them.
    /// </summary>
    protected sealed override void UpdateUIWithData(OpenCurrencyEventRewardDialogParams data)
    {
        // Show needs a config, so an unknown id is recorded and the method ends without rewards or
        // sound.
        if (chests.GetChest(data.ChestId) is not { } chest)
        {
            ErrorTracking.RecordException("ChestConfigMissing", $"No chest config found for chestid {data.ChestId}");
            return;
        }

        Show(chest, data.Rewards);
        playSound.Execute(ButtonClickType.SMALL_REWARD);
    }

    protected virtual void Show(ChestConfig chest, IReadOnlyList<IReward> rewards)
    {
        headerText?.Text = this._("MOBILE_149|%s opened:", chest.Name);
        eventChestSpriteMediator?.UpdateChestSprite(chest);
        RewardsView.SetRewards(rewards);
    }
}

/// <summary>Shows feature tokens, such as a royal pass, separately from all other rewards.</summary>
public sealed class OpenCurrencyEventChestWithTokensRewardContent : OpenCurrencyEventChestRewardContent
{
    [Wired] private readonly RewardsView tokenRewardsView = null!;

    /// <summary>
    /// Replaces the base method without calling it, so the header and chest picture are not touched
    /// here. Each reward lands in exactly one of the two views and keeps its order: token, coins,
    /// token gives two rewards in the first view and one in the second.
    /// </summary>
    protected override void Show(ChestConfig chest, IReadOnlyList<IReward> rewards)
    {
        tokenRewardsView.SetRewards([.. rewards.Where(reward => reward is ReceiveFeatureTokenReward)]);
        RewardsView.SetRewards([.. rewards.Where(reward => reward is not ReceiveFeatureTokenReward)]);
    }
}

/// <summary>
/// Shows a chest's picture and, where the scene has a second image, the picture of the opened
/// chest.
/// </summary>
public sealed class TheaterEventChestSpriteMediator : Component
{
    [Wired] private readonly Image chestSprite = null!;
    [Wired] private readonly Image? openedSprite;

    [Inject] private readonly ITheaterEventChestImagesProvider images = null!;

    /// <summary>
    /// A null chest is handed on to the image provider, which decides what to show. If openedSprite
    /// is not wired, the opened picture is not even requested, because the null-conditional
    /// assignment skips its right side.
    /// </summary>
    public void UpdateChestSprite(ChestConfig? chest)
    {
        chestSprite.Sprite = images.GetChestImage(chest);
        openedSprite?.Sprite = images.GetOpenedChestImage(chest);
    }
}
