using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Game.Resources;

namespace Tessary.Client.Tests.Game;

public sealed class FullStoresJourneyTests : TouchTest
{
    [Fact]
    public void What_cannot_be_collected_opens_its_window_instead()
    {
        Mayor.Grant(ResourceType.MONEY, 1_000_000);
        Mayor.Grant(ResourceType.SUPPLIES, 1_000_000);
        Mayor.Wait(3600);

        foreach (var (x, y, building, window) in new[]
        {
            (16, 10, House, DialogConstants.CityEntityResidence), (19, 8, Workshop, DialogConstants.CityEntitySupplies),
        })
        {
            Tap(x, y);
            Mayor.Player.See(window);
            Assert.True(building.CanCollect());
            Assert.True(Mayor.Player.Reads("Make room, then collect this."));
            Mayor.Player.Click("closeButton");
            Mayor.Client.RunUntil(() => Mayor.Player.Window is null);
        }
    }
}
