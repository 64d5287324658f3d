namespace Tessary.Client.Game.City.Views.Flat;

/// <summary>
/// The kind of an entity, which decides its colour and icon in the flat view. The last two kinds have no flat view.
/// </summary>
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
