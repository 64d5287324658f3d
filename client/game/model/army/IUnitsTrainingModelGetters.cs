/*
 * Read side of the barracks training size; IUnitsTrainingModelSetters declares the write.
 */
namespace Tessary.Client.Game.Model.Army;

public interface IUnitsTrainingModelGetters
{
    int BarracksTrainingSize { get; }
}
