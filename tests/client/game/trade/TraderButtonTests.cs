using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Game.City;
using Tessary.Client.Game.Trade;
using Tessary.World;

namespace Tessary.Client.Tests.Game;

public sealed class TraderButtonTests
{
    [Fact]
    public void It_opens_the_offers_and_goes_with_the_trader()
    {
        using var mayor = new Mayor(StartingWorld.Advanced);
        mayor.CloseGreetings();
        var node = mayor.Client.Find<TraderNavigationButton>().Node;
        var button = node.GetInChildren<Button>()!;
        var trader = mayor.City.GetTrader()!;

        mayor.Player.Click(button);
        mayor.Client.RunUntil(() => mayor.Player.Window is not null);
        Assert.Equal(DialogConstants.CityEntityTrader, mayor.Player.Window!.Dialog);
        mayor.CloseGreetings();

        Assert.True(button.Interactable);
        mayor.Get<CityRemoveBuildingCommand>().Execute(trader, false);
        mayor.AwaitAnswers();
        mayor.Client.Host.RunFor(1);
        Assert.False(node.ActiveSelf);
        Assert.Empty(mayor.Client.Problems);
    }
}
