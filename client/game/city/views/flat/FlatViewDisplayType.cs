namespace Tessary.Client.Game.City.Views.Flat;

/// <summary>What the flat view tells apart. The last two have no flat view.</summary>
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
