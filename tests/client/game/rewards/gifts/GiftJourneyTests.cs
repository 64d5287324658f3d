using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Game.Rewards.Gifts;
using Tessary.Client.Game.Shop.Payment;
using Tessary.World;

namespace Tessary.Client.Tests.Game;

/// <summary>Collects the daily gift with the mouse, in a real world.</summary>
public sealed class GiftJourneyTests : IDisposable
{
    private readonly Mayor mayor = new(StartingWorld.Advanced);

    public void Dispose() => mayor.Dispose();

    [Fact]
    public void The_gift_of_the_day_waits_on_the_last_card_of_the_shop()
    {
        mayor.Wait(86_400);
        mayor.Player.Until(() => !mayor.Get<IGiftModelDataProvider>().IsGiftCollected());
        mayor.CloseGreetings();

        // From the second time on, the shop shows its goods before the store has answered, because their prices are known.
        mayor.Player.Click("premium");
        mayor.Player.Until(() => mayor.Get<IShopService>().CurrentState == ShopStates.Opened);
        mayor.Get<CloseAllDialogsCommand>().Execute();
        mayor.Player.Until(() => !mayor.Player.Shows("buyButton"));

        mayor.Get<GoToGiftCommand>().Execute();
        mayor.Player.See(DialogConstants.ShopWindow);
        mayor.Client.Host.RunFor(2);
        mayor.Player.Photograph("shop-gift");
        mayor.Player.Click("collectButton");

        mayor.Player.See(DialogConstants.GiftReward);
        Assert.True(mayor.Get<IGiftModelDataProvider>().IsGiftCollected());
    }
}
