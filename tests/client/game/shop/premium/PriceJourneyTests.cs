/*
 * Tests diamond prices that change while the player is deciding, in a running game. One test lets
 * a waiting time run out under an open question, which must then close without buying. The other
 * agrees to a price, lets the world hold a higher one and checks that the player is asked again
 * before anything is paid. The agreed and risen prices both come from the world's own recruiting
 * rules, so no number is fixed in the test.
 */
using Tessary.Client.Core.Communication;
using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Engine.Ui.Dialogs.Popups;
using Tessary.Client.Game.Army;
using Tessary.Client.Game.Resources;
using Tessary.Client.Game.Shop.Premium;
using Tessary.Client.Game.Social.Players;
using Tessary.Client.Game.WorldMap;
using Tessary.World;
using Tessary.World.Features;

namespace Tessary.Client.Tests.Game;

public sealed class PriceJourneyTests
{
    [Fact]
    public void A_question_goes_with_the_wait_that_it_would_have_ended()
    {
        using var mayor = new Mayor();
        mayor.AwaitNoWindow();
        // Both variables are captured by the callbacks below, so changing the seconds changes the
        // price while the question is open: 60 seconds cost 6, and 0 cost nothing.
        var (secondsLeft, isBought) = (60, false);

        mayor.Get<IPremiumHandler>().Spend(() => secondsLeft, seconds => seconds / 10, () => isBought = true);
        mayor.Player.See(DialogConstants.BuyWithPremiumConfirmation);
        secondsLeft = 0;

        mayor.Player.Until(() => mayor.Player.Window?.Dialog != DialogConstants.BuyWithPremiumConfirmation);
        Assert.False(isBought);
    }

    [Theory]
    [InlineData("accept", true)]
    [InlineData("cancel", false)]
    public void Whoever_has_agreed_to_less_is_asked_again_and_pays_what_that_says(string answer, bool isBought)
    {
        using var mayor = new Mayor(StartingWorld.Advanced);
        mayor.CloseGreetings();
        var (unit, agreed, risen) = ("", 0, 0);
        mayor.Client.World.Visit(mayor.Get<IOwnPlayerModelDataProvider>().Id, turn =>
        {
            var wanted = Units.Of(turn.City).First();
            unit = wanted.Id;
            // The first change sets the stock to 2 * size - 4 whatever it was, and the second
            // lowers it to size. With a squad of 10 that is 16 and then 10 troops. Fewer troops
            // leave more to buy, so the second price is the higher one and is what the world holds
            // afterwards.
            var (size, troops) = (Recruits.SquadSizeOf(turn.City, wanted), turn.City.Stock[wanted.BaseName]);
            turn.City.Stock.Add(wanted.BaseName, 2 * size - 4 - troops);
            agreed = PriceIn(turn.City);
            turn.City.Stock.Add(wanted.BaseName, 4 - size);
            risen = PriceIn(turn.City);
        });
        // Guards the setup: without a clear rise the test could not tell a renewed question from
        // the first agreement.
        Assert.True(risen > agreed + 1);
        var diamonds = mayor.Has(ResourceType.PREMIUM);

        // The purchase runs under the agreement to the old price, so the world's higher price has
        // to lead to a new question.
        mayor.Get<IPremiumHandler>().SpendAgreed(agreed, () => mayor.Get<BuyMissingUnitsCommand>().Execute(
            mayor.Get<IUnitConfigDataProvider>().GetUnitConfig(unit), new OffsetCoordinate(0, -1),
            Actor.Of<IRequestCallback>().As<IRequestCallback>()));
        mayor.Player.See(DialogConstants.ConfirmationPopup);
        // The spaces around the number keep it from matching as part of a longer one. No diamonds
        // may be gone before the answer.
        Assert.Contains($" {risen} ", ((ConfirmationPopupParam)mayor.Player.Window!.DialogParams!).Message);
        Assert.Equal(diamonds, mayor.Has(ResourceType.PREMIUM));
        mayor.Player.Photograph("price-has-risen");
        mayor.Player.Click(answer);
        mayor.Player.Until(() => mayor.Player.Window is null);
        // Leaves a second for late responses, so that a wrong charge after cancelling would still
        // be seen.
        mayor.Client.Host.RunFor(1);

        Assert.Equal(diamonds - (isBought ? risen : 0), mayor.Has(ResourceType.PREMIUM));
        Assert.Empty(mayor.Client.Problems);

        // Expects the city to have a price for the unit; without one the lookup throws.
        int PriceIn(City city) => Recruits.Prices(city).Find(price => price.unitId == unit)!.cost;
    }
}
