using Tessary.Api;
using Tessary.Api.Services;
using Tessary.Client.Core.Communication;
using Tessary.Client.Core.Communication.Errors;
using Tessary.Client.Core.Communication.Requests;
using Tessary.Client.Game.Buildings.Entities;
using Tessary.Client.Game.City.Grid;

namespace Tessary.Client.Game.City.Map;

/// <summary>Tells the server about moved buildings, and moves them back if the server refuses.</summary>
public sealed class CityMapMoveController(
    ICityEntitiesModelSetters cityModel, ICityModelDataProvider city, CityEntityUpdatedSignal.Trigger entityUpdated)
    : AbstractCityMapController(cityModel)
{
    private List<Move> waiting = [];
    private List<Move>? inFlight;

    public void MoveBuilding(ICityEntity cityEntity, GridPosition position, GridPosition originalPosition)
    {
        ErrorTracking.Log($"Moving building {cityEntity.Id} ({cityEntity.Type}) from {originalPosition} to {position}.");
        cityEntity.PendingMoveRequestCount++;
        waiting.Add(new Move(cityEntity.Id, position) { OriginalPosition = originalPosition });
        MoveBuildingBatched();
    }

    protected override void Invalidate()
    {
        waiting = [];
        inFlight = null;
    }

    private void MoveBuildingBatched()
    {
        // Drops the moves of buildings that have been sold meanwhile.
        waiting.RemoveAll(move => city.GetEntityById(move.EntityId) is null);
        if (inFlight is not null || waiting.Count == 0)
            return;
        var batch = inFlight = waiting;
        waiting = [];

        // If the server refuses, `Attempt` moves the buildings back before newer positions arrive.
        var callback = new BaseRequestCallback(() => OnAnswered(batch, null), error => OnAnswered(batch, error));
        RequestOwners.Current.Attempt(
            () => MessageBus.SendBackendMessage(callback, [.. batch.Select(move => move.Request)]),
            () => ResolvePendingMoves(batch, revert: true));
    }

    private void OnAnswered(List<Move> batch, IError? error)
    {
        if (batch != inFlight)
            return;
        ResolvePendingMoves(batch, revert: error is not null);
        inFlight = null;
        if (error is not NoSessionError)
            MoveBuildingBatched();
    }

    // Reverts the last move first, so that a building that was moved twice ends up where it started.
    private void ResolvePendingMoves(List<Move> batch, bool revert)
    {
        foreach (var move in revert ? Enumerable.Reverse(batch) : batch)
            Resolve(move, revert);
        batch.Clear();
    }

    private void Resolve(Move move, bool revert)
    {
        if (city.GetEntityById(move.EntityId) is not { } entity)
            return;
        entity.PendingMoveRequestCount = Math.Max(0, entity.PendingMoveRequestCount - 1);
        if (!revert)
        {
            entity.LastServerPosition = move.Position;
            return;
        }

        if (waiting.Find(later => later.EntityId == move.EntityId) is { } next)
        {
            // The player has moved the building again. If that fails too, it returns to its original position.
            next.OriginalPosition = move.OriginalPosition;
            return;
        }

        entity.Restore(move.OriginalPosition);
        entity.LastServerPosition = move.OriginalPosition;
        entityUpdated.Fire(entity, false);
    }

    private sealed class Move(int entityId, GridPosition position)
    {
        public int EntityId => entityId;

        public GridPosition Position => position;

        public ServerRequest Request { get; } = new RequestCityMapServiceMoveBuilding(entityId, position.X, position.Y);

        public GridPosition OriginalPosition { get; set; }
    }
}
