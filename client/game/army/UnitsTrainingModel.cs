/*
 * Holds the barracks' batch size behind separate interfaces for reading and writing. It is 0 until
 * it is set, and again after Invalidate.
 */
namespace Tessary.Client.Game.Army;

public sealed class UnitsTrainingModel : InvalidatableModel, IUnitsTrainingModelSetters, IUnitsTrainingModelGetters
{
    public int BarracksTrainingSize { get; private set; }

    public void SetBarracksTrainingSize(int size) => BarracksTrainingSize = size;

    public override void Invalidate() => BarracksTrainingSize = 0;
}
