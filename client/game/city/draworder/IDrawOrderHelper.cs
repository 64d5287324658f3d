using Tessary.Client.Game.Buildings.Entities;

namespace Tessary.Client.Game.City.DrawOrder;

/// <summary>Computes the order in which entities are drawn. An entity with a higher number is drawn on top.</summary>
public interface IDrawOrderHelper
{
    /// <summary>Whether entities have changed, so that <see cref="Sort"/> must be called before reading their orders.</summary>
    bool IsDirty { get; }

    void AddOrUpdateEntity(ICityEntity entity, IDrawnEntityView view);

    void RemoveEntity(ICityEntity entity);

    void SetDirty();

    void Sort();

    int GetDrawOrderForEntity(ICityEntity entity);

    /// <summary>
    /// The sorting order of the street tile on which the character walks. Can be read even while <see cref="IsDirty"/> is true.
    /// </summary>
    int GetDrawOrderForNpc(IStreetWalker npc);

    void Clear();
}
