using Tessary.Client.Game.Buildings.Entities;

namespace Tessary.Client.Game.City.DrawOrder;

/// <summary>Gives every registered entity a sorting order; the higher one is drawn on top.</summary>
public interface IDrawOrderHelper
{
    /// <summary>Orders may be asked for only after the next <see cref="Sort"/>.</summary>
    bool IsDirty { get; }

    void AddOrUpdateEntity(ICityEntity entity, IDrawnEntityView view);

    void RemoveEntity(ICityEntity entity);

    void SetDirty();

    void Sort();

    /// <summary>0 for an entity that is not registered.</summary>
    int GetDrawOrderForEntity(ICityEntity entity);

    /// <summary>The order of the street piece that the character walks on. May be asked while dirty.</summary>
    int GetDrawOrderForNpc(IStreetWalker npc);

    void Clear();
}
