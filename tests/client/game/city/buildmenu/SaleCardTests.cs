using Tessary.Client.Engine.Ui.Dialogs;
using Tessary.Client.Engine.Ui.Texts;
using Tessary.Client.Game.City.BuildMenu;
using Tessary.Client.Game.City.Grid;
using Tessary.World;

namespace Tessary.Client.Tests.Game;

public sealed class SaleCardTests() : WindowJourney(StartingWorld.AfterTutorial)
{
    [Fact]
    public void A_sale_shows_its_old_price_and_its_end_leaves_a_reused_card_alone()
    {
        Player.Open(DialogConstants.BuildExpansion, new GridPosition(10, 0));
        Player.See(DialogConstants.BuildExpansion);
        var cards = All<BuildingSlot>();
        var other = cards[1].Configuration!;
        var sale = cards[0].Configuration! with
        {
            ShouldShowValueManipulationButton = true,
            OriginalVMValue = 125,
            DiscountedVMPercentage = 20,
            RemainingSaleTime = 60,
        };

        cards[0].UpdateUI(sale);
        cards[1].UpdateUI(sale with { });
        cards[1].UpdateUI(other);
        Photograph("sale");
        Assert.Equal(("125", "-20%"), (Label(cards[0].Node, "originalValueText"), Label(cards[0].Node, "manipulationBadgeText")));
        Assert.Single(All<CountDownText>(), timer => timer.Node.IsInside(cards[0].Node));

        Mayor.Wait(62);

        Assert.DoesNotContain(All<CountDownText>(), timer => timer.Node.IsInside(cards[0].Node));
        Assert.Same(other, cards[1].Configuration);
    }
}
