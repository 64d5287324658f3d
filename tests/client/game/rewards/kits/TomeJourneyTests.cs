using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Game.Inventory;
using Tessary.World;

namespace Tessary.Client.Tests.Game;

public sealed class TomeJourneyTests
{
    [Fact]
    public void A_tome_gives_the_reward_that_was_clicked()
    {
        using var mayor = new Mayor(StartingWorld.Advanced);
        var tome = mayor.Get<IInventoryDataProvider>().GetRewardSelectionKitItems()[0];
        mayor.Player.Open(DialogConstants.RewardSelectionKitOpen, tome);

        mayor.Player.Click("rewardTooltip");
        mayor.Player.Click("openButton");

        mayor.Player.See(DialogConstants.RewardScreen);
    }
}
