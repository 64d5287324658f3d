/*
 * Turns a subclass's position number into a sorting order whenever one is asked for, so nothing is
 * stored per entity and Sort only clears the dirty flag. The range of the tie counter comes from a
 * buffer on the current stage, which SetCityGridSize sets. Each query advances the counter, so
 * asking twice about one entity usually gives two numbers.
 */
using Tessary.Client.Game.Buildings.Entities;
using Tessary.Client.Game.City.Grid;

namespace Tessary.Client.Game.City.DrawOrder;

/// <summary>
/// Computes each entity's sorting order from its position and size, without comparing entities. A counter breaks ties.
/// </summary>
public abstract class RotatingBufferBasedDrawOrderHelper : IDrawOrderHelper
{
    private int rotatingBuffer;

    public bool IsDirty { get; private set; }

    /// <summary>
    /// At least 1, because the counter is taken modulo this size.
    /// </summary>
    public static void SetCityGridSize(int width, int height) => Stage.Current.Get<Buffer>().Size = Math.Max(1, width + height);

    public void AddOrUpdateEntity(ICityEntity entity, IDrawnEntityView view) => SetDirty();

    public void RemoveEntity(ICityEntity entity)
    {
    }

    public void SetDirty() => IsDirty = true;

    public void Sort() => IsDirty = false;

    public int GetDrawOrderForEntity(ICityEntity entity) => NextOrder(entity.Position, entity.Width, entity.Length);

    public int GetDrawOrderForNpc(IStreetWalker npc) => NextOrder(npc.CurrentStreetData?.Position ?? default, 1, 1);

    public void Clear()
    {
    }

    protected abstract int GetEntityOrder(GridPosition position, int width, int length);

    private int NextOrder(GridPosition position, int width, int length)
    {
        var size = Stage.Current.Get<Buffer>().Size;
        // The factor size + 1 keeps ties below the next position: with size 120, number 5 starts
        // at 7931066 and number 6 starts 242 higher, while the counter adds at most 238.
        var order = 2 * ((size + 1) * ((ushort)GetEntityOrder(position, width, length) + 32768) + rotatingBuffer);
        rotatingBuffer = (rotatingBuffer + 1) % size;
        return order;
    }

    private sealed class Buffer
    {
        public int Size { get; set; } = 120;
    }
}
