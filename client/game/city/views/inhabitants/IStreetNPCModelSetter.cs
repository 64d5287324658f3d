/*
 * Takes the list of character kinds, apart from the interface that reads it.
 */
namespace Tessary.Client.Game.City.Views.Inhabitants;

public interface IStreetNPCModelSetter
{
    void SetNPCs(IReadOnlyList<IStreetNPC> npcs);
}
