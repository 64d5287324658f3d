namespace Tessary.World.Features;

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
    Wonder,
    Street,
}
