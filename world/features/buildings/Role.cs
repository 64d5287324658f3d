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
    CultureResidence,
    Expiring,
    Portal,
    Settlement,
    Wonder,
    Street,
}
