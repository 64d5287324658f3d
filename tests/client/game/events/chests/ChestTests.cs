using Tessary.Api.Records;
using Tessary.Api.Services;
using Tessary.Client.Core.Communication.Errors;
using Tessary.Client.Game.Events.Chests;
using Tessary.Client.Game.Resources;

namespace Tessary.Client.Tests.Game;

public sealed class ChestTests : CityTest
{
    private readonly ChestConfig chest = new("small", "Small chest", "", ChestType.EVENT_CHEST, "lanterns", 0, false);

    private IChestsDataProvider Chests => Client.Get<IChestsDataProvider>();

    [Fact]
    public void Each_answer_opens_its_own_chest_once_and_a_failure_is_told()
    {
        List<string> heard = [];
        Client.Get<ChestOpenedSignal>().Listen((opened, _) => heard.Add(opened.Id));
        Client.Get<ChestNotOpenedSignal>().Listen(lost => heard.Add($"not {lost.Id}"));
        var sent = Intercept();

        Client.Get<OpenChestCommand>().Execute(chest);
        Client.Get<OpenChestCommand>().Execute(chest with { Id = "big" });
        var answer = new ResponseChestsServiceOpenChest
        {
            RequestId = sent[1].Requests[0].RequestId,
            ResponseData = [new RewardVO { type = "good", subType = "marble", amount = 5 }],
        };
        Receive(answer);
        Receive(answer);
        sent[0].Report.OnError(new NoSessionError());

        Assert.Equal(["big", "not small"], heard);
    }

    [Fact]
    public void An_event_keeps_its_offers_until_it_gets_new_ones()
    {
        Rotate(("a1", "A"), ("a2", "A"), ("b1", "B"));
        Rotate(("a3", "A"));

        Assert.Equal(["a3"], Chests.GetChestRotation("A")!.Select(entry => entry.ChestId));
        Assert.Equal(["b1"], Chests.GetChestRotation("B")!.Select(entry => entry.ChestId));
        Assert.Null(Chests.GetChestRotation(null));
    }

    [Fact]
    public void A_payment_shows_at_once_and_never_overfills_the_chest()
    {
        Hold("marble 20, premium 500");
        Receive(new ResponseChestsServiceUpdateChestPayInProgress
        {
            ResponseData = [new() { chestId = "well", currentValue = 40, maxValue = 100, costs = new() { chestId = "well" } }],
        });
        var sent = Intercept();

        Client.Get<PayIntoPayInChestCommand>().Execute("well", new Resource(Marble, 5));
        Client.Get<PayPremiumIntoPayInChestCommand>().Execute("well", new Resource(Marble, 70), 150);

        Assert.Equal(100, Chests.GetChestPayInProgress("well")!.CurrentValue);
        Assert.Equal((0, 500), (Resources.GetCurrentResource(Marble).Value, Resources.GetCurrentResource(Premium).Value));
        var request = Assert.IsType<RequestChestsServicePayInWithPremium>(sent[1].Requests[0]);
        Assert.Equal(("well", 70, 150), (request.chestId, request.amountToPayIn, request.premiumCosts));
    }

    [Fact]
    public void A_message_without_a_list_of_contributions_keeps_those_that_are_known()
    {
        Receive(new ResponseChestsServiceUpdateChestContributions
        {
            ResponseData = [new() { player = new() { player_id = 1 }, contributions = [new() { chestId = "well", amount = 5 }] }],
        });

        Receive(new ResponseChestsServiceUpdateChestContributions());

        Assert.Single(Chests.ChestPayInPlayerContributions);
    }

    private void Rotate(params (string Id, string Event)[] entries) => Receive(new ResponseChestsServiceGetEventChestRotation
    {
        ResponseData = [.. entries.Select(entry => new ChestRotationVO { chestId = entry.Id, eventSubType = entry.Event })],
    });
}
