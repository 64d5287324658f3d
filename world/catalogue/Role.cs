/*
 * Lists building roles whose numeric values follow their order, from zero.
 */
namespace Tessary.World.Catalogue;

internal enum Role
{
    TownHall,
    WorkerHut,
    Residence,
    Workshop,
    Manufactory,
    Barracks,
    Academy,
    Armory,
    Trader,
    Culture,
    Street,
}
