/*
 * Defines the dialogs for neighbourly help, each as a window and a content entry. NHController
 * opens the chest reward with a list of rewards, and NHViewController opens the help window with
 * the other player's model.
 */
using Tessary.Client.Game.Rewards;
using Tessary.Client.Game.Social.Help;

namespace Tessary.Client.Engine.Ui.Dialogs;

public static partial class DialogConstants
{
    public static readonly Dialog<List<IReward>> NeighbourlyHelpChestReward =
        Dialog<List<IReward>>.CreateModal("nHelpChestReward", baseLayer: 4800);
    public static readonly Dialog<List<IReward>> NeighbourlyHelpChestRewardContent =
        Dialog<List<IReward>>.CreateModal("nHelpChestReward_content");
    public static readonly Dialog<IOtherPlayerNHModel> GiveNeighbourlyHelp =
        Dialog<IOtherPlayerNHModel>.CreateNonModal("nHelpOption");
    public static readonly Dialog GiveNeighbourlyHelpContent = Dialog.CreateNonModal("nHelpOption_content");
}
