/*
 * Checks how moves of buildings are queued, granted and undone. Move shifts a building at once and
 * runs the command; the first move goes out as a batch, and later ones wait until that batch is
 * reported as done. The tests play the server: Refuse delivers an error for one request, and
 * OnSuccess on the report then ends the batch and lets the waiting moves go. The error has to come
 * before the report.
 */
using Tessary.Api;
using Tessary.Api.Records;
using Tessary.Api.Services;
using Tessary.Client.Core.Communication;
using Tessary.Client.Game.Buildings.Entities;
using Tessary.Client.Game.City;
using Tessary.Client.Game.City.Grid;

namespace Tessary.Client.Tests.Game;

public sealed class MoveControllerTests : CityTest
{
    private readonly List<(ServerRequest[] Requests, IRequestCallback Report)> sent;
    private readonly ICityEntity hut, shed;

    public MoveControllerTests()
    {
        // The hut starts at x = 0 and the shed at x = 10. The list sent keeps growing as batches
        // go out.
        var config = Define("Hut");
        (hut, shed, sent) = (Build(config), Build(config, 10), Intercept());
    }

    [Fact]
    public void Moves_wait_for_the_batch_in_flight_and_a_refusal_returns_each_building_to_where_the_batch_found_it()
    {
        Move(hut, 1);
        Move(hut, 2);
        Move(shed, 11);
        Move(hut, 3);
        // The first batch holds the hut's move to 1. Its success releases the three waiting moves
        // as one batch.
        Assert.Single(sent).Report.OnSuccess();
        Assert.Equal([1, 3], sent.Select(batch => batch.Requests.Length));

        // One refusal undoes the whole batch of three: the hut returns to 1, which the first batch
        // had granted, and the shed to 10.
        Refuse(sent[1].Requests[1]);
        sent[1].Report.OnSuccess();

        Assert.Equal((1, 0, 10, 0), (hut.Position.X, hut.PendingMoveRequestCount, shed.Position.X, shed.PendingMoveRequestCount));
    }

    [Fact]
    public void A_granted_move_is_where_the_building_returns_to()
    {
        Move(hut, 1);
        sent[0].Report.OnSuccess();
        Move(hut, 2);
        Move(hut, 3);
        sent[1].Report.OnSuccess();
        // This changes the position without a command, as if the hut were still being dragged. A
        // grant must update the position to return to, 2 and then 3, and leave the hut at 7.
        hut.UpdatePosition(new GridPosition(7, 0));
        Assert.Equal(2, hut.GetOriginalPosition().X);

        sent[2].Report.OnSuccess();
        Assert.Equal((3, 7), (hut.GetOriginalPosition().X, hut.Position.X));
    }

    [Theory]
    [InlineData(false, 2)]
    [InlineData(true, 0)]
    public void A_refusal_settles_neither_the_move_that_follows_it_nor_what_else_is_under_way(bool isRefusedToo, int x)
    {
        Move(hut, 1);
        Move(hut, 2);
        // The first move is refused, but the hut stays at 2 because its second move is still
        // pending.
        Refuse(sent[0].Requests[0]);
        sent[0].Report.OnSuccess();
        Assert.Equal((2, 1), (hut.Position.X, hut.PendingMoveRequestCount));

        // If the second move is refused too, the hut goes back to 0, since 1 was never granted. A
        // refusal of an unrelated request leaves it at 2.
        Refuse(isRefusedToo ? sent[1].Requests[0] : new RequestCityMapServiceUpdate());
        sent[1].Report.OnSuccess();

        Assert.Equal((x, 0), (hut.Position.X, hut.PendingMoveRequestCount));
    }

    [Fact]
    public void What_was_sold_while_its_move_waited_is_not_moved()
    {
        Move(hut, 1);
        Move(shed, 11);
        Move(hut, 2);
        Client.Get<CityRemoveBuildingCommand>().Execute(shed, true);
        sent[0].Report.OnSuccess();

        // The last batch is the one released by the success above, and it holds the hut's move
        // alone.
        Assert.Equal(hut.Id, Assert.IsType<RequestCityMapServiceMoveBuilding>(Assert.Single(sent[^1].Requests)).cityMapId);
    }

    [Fact]
    public void A_logout_drops_the_waiting_moves()
    {
        Move(hut, 1);
        Move(shed, 11);
        LogOut();

        // The one batch is the hut's first move; the shed's was still waiting and is never sent.
        Assert.Single(sent);
    }

    private void Refuse(ServerRequest request) => Receive(
        new ResponseExceptionServiceException { RequestId = request.RequestId, ResponseData = new SoftGameExceptionVO() });

    private void Move(ICityEntity entity, int x)
    {
        // The position has to change first, because the command is given the new and the previous
        // position as read from the entity.
        entity.UpdatePosition(new GridPosition(x, 0));
        Client.Get<CityMapMoveEntityCommand>().Execute(entity, entity.Position, entity.PreviousPosition);
    }
}
