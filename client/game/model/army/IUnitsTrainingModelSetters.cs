/*
 * Write side of the barracks training size that IUnitsTrainingModelGetters exposes.
 */
namespace Tessary.Client.Game.Model.Army;

public interface IUnitsTrainingModelSetters
{
    void SetBarracksTrainingSize(int size);
}
