/*
 * Turns the server's replies to chest openings into reward dialogs. The controller listens for two
 * response types, converts the rewards in the reply and wraps them in the matching screen info,
 * which supplies the texts. Both kinds then pass through Show and open the same RewardScreen
 * dialog, so the info object alone makes them differ.
 */
using Tessary.Api.Services;
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Game.Quests;
using Tessary.Client.Game.Rewards;
using Tessary.Client.Game.Rewards.Conversion;
using Tessary.Client.Game.Rewards.Screens;

namespace Tessary.Client.Game.Spire.Chests;

/// <summary>The contents of the chest that the player gets for winning an encounter.</summary>
public sealed class SpireRewardScreenInfo(IReadOnlyList<IReward> rewards) : RewardScreenInfo(rewards)
{
    public override string CustomTitle => this._("SPIRE|Ancient Chest");

    public override string CustomHeadline => this._("Congratulations!");

    public override string GetRewardText() => this._("SPIRE|Within this antique chest you find long forgotten treasures.");
}

public sealed class MysteryChestRewardScreenInfo(IReadOnlyList<IReward> rewards, Sprite? portrait) : RewardScreenInfo(rewards)
{
    public override string CustomTitle => this._("SPIRE|Mystery Chest");

    public override string CustomHeadline => this._("Congratulations!");

    /// <summary>
    /// Comes from the controller and may be null.
    /// </summary>
    public override Sprite? MainImage => portrait;

    public override string GetRewardText() => this._("SPIRE|Within this Mystery Chest you found long forgotten treasures.");
}

/// <summary>Shows the contents of each chest that the server has opened.</summary>
public sealed class SpireChestRewardController(
    IDefaultRewardVOConverter rewards, IQuestSpriteResolver portraits, OpenDialogCommand openDialog) : QuorController
{
    /// <summary>
    /// Reacts to the reply and not to the click, so nothing is shown before the server has
    /// answered.
    /// </summary>
    protected override void SubscribeToBus()
    {
        Subscribe<ResponseSpireServiceOpenChest>(
            reply => Show(new SpireRewardScreenInfo(rewards.ConvertRewards(reply.ResponseData))));
        // The portrait is the same for all mystery chests, whatever their rarity.
        Subscribe<ResponseSpireServiceOpenMysteryChest>(reply => Show(new MysteryChestRewardScreenInfo(
            rewards.ConvertRewards(reply.ResponseData), portraits.GetQuestGiverPortrait(SpireConstants.SPIRE_CHEST_PORTRAIT))));
    }

    private void Show(RewardScreenInfo chest) => openDialog.Execute(DialogConstants.RewardScreen, chest);
}
