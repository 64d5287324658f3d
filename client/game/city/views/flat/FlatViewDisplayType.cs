namespace Tessary.Client.Game.City.Views.Flat;

/// <summary>The kind of a building, which decides its colour and icon on the simplified map.</summary>
public enum FlatViewDisplayType
{
    TownHall,
    WorkerHut,
    Residence,
    Workshop,
    Trader,
    Academy,
    Military,
    Military_Barracks,
    Military_MercenaryCamp,
    Military_TrainingGrounds,
    Manufactories,
    Culture,
    Races,
    NonPurchaseable,
    Expired,
    AncientWonders,
    Invisible,
    Unknown,
}
