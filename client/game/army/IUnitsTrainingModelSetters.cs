/*
 * Write side of the barracks' batch size, kept apart from the read side.
 */
namespace Tessary.Client.Game.Army;

public interface IUnitsTrainingModelSetters
{
    void SetBarracksTrainingSize(int size);
}
