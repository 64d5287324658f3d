/*
 * Keeps the sorter in step with the city and remembers each entity's footprint and height, so that
 * an update that changes neither causes no new sort. Changes only mark the sorter as unsorted;
 * Sort must run before GetDrawOrderForEntity gives a usable number. Expansions are not registered
 * and get 0.
 */
using Tessary.Client.Game.Buildings.Entities;
using Tessary.Client.Game.City.Grid;

namespace Tessary.Client.Game.City.DrawOrder;

/// <summary>Sorts entities so that each one is drawn after all entities behind it.</summary>
public sealed class TopologicalDrawOrderHelper : IDrawOrderHelper
{
    private readonly TopologicalSorter topologicalSorter = new();
    private readonly Dictionary<ICityEntity, (GridRect Footprint, float Height)> silhouettes = [];

    public bool IsDirty => !topologicalSorter.IsSorted;

    public bool HasEntityRegistered(ICityEntity entity) => silhouettes.ContainsKey(entity);

    public void AddOrUpdateEntity(ICityEntity entity, IDrawnEntityView view)
    {
        var silhouette = (entity.GridRect, IsometricEntity.CalculateEntityHeight(view));
        if (entity.Type.IsExpansion || (silhouettes.TryGetValue(entity, out var registered) && registered == silhouette))
            return;
        // The sorter ignores an entity that it already holds, so a changed one must be taken out
        // before its new area can go in.
        topologicalSorter.RemoveIsometricEntity(entity);
        topologicalSorter.AddIsometricEntity(new IsometricEntity(entity, view));
        silhouettes[entity] = silhouette;
    }

    public void RemoveEntity(ICityEntity entity)
    {
        silhouettes.Remove(entity);
        topologicalSorter.RemoveIsometricEntity(entity);
    }

    public void SetDirty() => topologicalSorter.SetDirty();

    public void Sort() => topologicalSorter.Sort();

    public int GetDrawOrderForEntity(ICityEntity entity) =>
        HasEntityRegistered(entity) ? topologicalSorter.GetOrderForEntity(entity) : 0;

    /// <summary>
    /// A street added since the last sort gives 0, as does a character without a street.
    /// </summary>
    public int GetDrawOrderForNpc(IStreetWalker npc) =>
        npc.CurrentStreetData is { } street ? topologicalSorter.GetOrderForEntityIdSafely(street.Entity) : 0;

    public void Clear()
    {
        silhouettes.Clear();
        topologicalSorter.Clear();
    }
}
