/*
 * Read side of the barracks' batch size, for code that needs the number but must not change it.
 */
namespace Tessary.Client.Game.Army;

public interface IUnitsTrainingModelGetters
{
    int BarracksTrainingSize { get; }
}
