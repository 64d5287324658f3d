/*
 * Orders overlapping entities with a topological sort over a graph that is rebuilt for each sort.
 * BuildGraph links each entity to those in front of it and queues the ones that hide nothing;
 * PerformTopologicalSort then numbers entities from that queue. Adding, removing or SetDirty makes
 * the numbers stale, and until then Sort does nothing. The list and the dictionary hold the same
 * vertices and must change together.
 */
using Tessary.Client.Game.Buildings.Entities;

namespace Tessary.Client.Game.City.DrawOrder;

/// <summary>
/// Sorts entities so that each entity comes after all entities that it hides. Every sort compares each entity with all others.
/// </summary>
public sealed class TopologicalSorter
{
    private readonly List<Vertex> allEntities = [];
    private readonly Dictionary<ICityEntity, Vertex> vertices = [];
    private readonly Queue<Vertex> rootEntities = [];

    public bool IsSorted { get; private set; } = true;

    public bool Contains(ICityEntity entity) => vertices.ContainsKey(entity);

    public void AddIsometricEntity(IsometricEntity isometricEntity)
    {
        var vertex = new Vertex(isometricEntity.Area);
        // A duplicate keeps its old area and leaves the sorted state alone.
        if (!vertices.TryAdd(isometricEntity.Entity, vertex))
            return;
        allEntities.Add(vertex);
        SetDirty();
    }

    public void RemoveIsometricEntity(ICityEntity entity)
    {
        if (!vertices.Remove(entity, out var vertex))
            return;
        allEntities.Remove(vertex);
        SetDirty();
    }

    public void SetDirty() => IsSorted = false;

    /// <summary>Determines the order in which the entities are drawn, from back to front.</summary>
    public void Sort()
    {
        if (IsSorted)
            return;
        BuildGraph();
        // Entities in a cycle, and those in front of it, are never numbered, so the count falls
        // short. They keep the order of an earlier sort, or 0 if they are new.
        if (PerformTopologicalSort() < allEntities.Count)
        {
            ErrorTracking.RecordException(
                "TopologicalSorterFoundCycle",
                "Topological sorting for city entities found a cycle. This means that sorting was triggered with an incorrect " +
                "city state, like overlapping buildings.");
        }

        // Set even after a cycle, so the same error is not recorded again until something changes.
        IsSorted = true;
    }

    public int GetOrderForEntity(ICityEntity entity)
    {
        if (!IsSorted)
        {
            ErrorTracking.RecordException(
                "TopologicalSorterGetOrderWhileDirty",
                "Trying to get a draw order from an unsorted topological sorter. " +
                "Check with IsSorted whether you need to call Sort().");
            return 0;
        }

        if (!Contains(entity))
        {
            ErrorTracking.RecordException(
                "TopologicalSorterGetOrderForUnregisteredEntity",
                $"Trying to get draw order for an unregistered entity ({entity}) from the topological sorter.");
        }

        return GetOrderForEntityIdSafely(entity);
    }

    /// <summary>Returns the entity's number from the last sort, or 0 if it has none.</summary>
    public int GetOrderForEntityIdSafely(ICityEntity entity) => vertices.GetValueOrDefault(entity)?.Order ?? 0;

    public void Clear()
    {
        allEntities.Clear();
        vertices.Clear();
        // An empty sorter counts as sorted. The queue needs no clearing, because each sort drains
        // it.
        IsSorted = true;
    }

    private void BuildGraph()
    {
        foreach (var vertex in allEntities)
        {
            // Links left from the last sort would lower the new counts too often.
            vertex.HiddenBy.Clear();
            vertex.Hides = 0;
        }

        for (var i = 0; i < allEntities.Count; i++)
        {
            var first = allEntities[i];
            for (var j = i + 1; j < allEntities.Count; j++)
            {
                var second = allEntities[j];
                if (!first.Area.IsOverlappingWith(second.Area))
                    continue;
                // The call is true when first stands behind. Two 2x2 entities of height 3 at (0,
                // 0) and (2, 0) overlap, and the first ends at X 2 where the second begins, so the
                // first is the back one: alone in the city, they get orders 0 and 1.
                var (back, front) = first.Area.IsInFrontOf(second.Area) ? (first, second) : (second, first);
                back.HiddenBy.Add(front);
                front.Hides++;
            }

            // By now first has been compared with all others, the earlier ones in previous rounds,
            // so its count is final. An earlier check could queue an entity that still hides
            // something.
            if (first.Hides == 0)
                rootEntities.Enqueue(first);
        }
    }

    private int PerformTopologicalSort()
    {
        var sorted = 0;
        while (rootEntities.TryDequeue(out var vertex))
        {
            vertex.Order = sorted++;
            foreach (var front in vertex.HiddenBy)
            {
                // The last entity behind front has just been numbered, so front may follow.
                if (--front.Hides == 0)
                    rootEntities.Enqueue(front);
            }
        }

        return sorted;
    }

    private sealed class Vertex(IsometricBoundingArea area)
    {
        public readonly IsometricBoundingArea Area = area;

        public List<Vertex> HiddenBy { get; } = [];

        /// <summary>The number of entities that this entity hides and that have not been sorted yet.</summary>
        public int Hides { get; set; }

        public int Order { get; set; }
    }
}
