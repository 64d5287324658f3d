/*
 * Flips a card from the shipped template and follows its turns through the two callbacks and the
 * state of its sides.
 */
using Tessary.Client.Engine.Ui;

namespace Tessary.Client.Tests.Engine.Ui;

public sealed class CardFlippingTests : WidgetTest
{
    [Fact]
    public void A_card_takes_one_turn_at_a_time_and_can_be_reset_in_the_middle_of_one()
    {
        var card = Show<CardFlipping>("""<Use template="Widgets/TwoSidedCard" />""");
        var (front, back, heard) = (Named(card.Node, "front"), Named(card.Node, "back"), new List<string>());
        card.OnStartedTurning = isFront => heard.Add($"from front {isFront}");
        card.OnFinishedTurning = isFront => heard.Add($"at front {isFront}");

        Host.Click(front);
        // The card is still turning, so this call is dropped and only one start and one finish are
        // heard.
        card.TurnToFrontside();
        Host.RunFor(0.4);
        Assert.Equal(["from front True", "at front False"], heard);
        Assert.Equal((false, true, Vector2.One), (front.ActiveSelf, back.ActiveSelf, back.LocalScale));

        card.TurnToBackside();
        Host.RunFor(0.1);
        // The reset ends the turn at once, and the time that follows must not bring the back side
        // up.
        card.ShowFrontSide();
        Host.RunFor(0.4);
        Assert.Equal((true, Vector2.One), (card.IsShowingFront(), front.LocalScale));
    }
}
