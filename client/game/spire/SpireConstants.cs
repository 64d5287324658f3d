namespace Tessary.Client.Game.Spire;

public static class SpireConstants
{
    public const string MAP_BUNDLE = "spire_map", MINI_MAP_BUNDLE = "spire_minimap";
    public const string PORTRAIT_BUNDLE = "spire_portrait", BODY_BUNDLE = "spire_body";
    public const string ENCOUNTER_BUNDLE = "spire_encounter", DIALOG_BUNDLE = "spire_dialog";
    public const string MYSTERY_CHEST_BUNDLE = "mysterychest", MYSTERY_CHEST_ICON = "mysterychest_icon";
    public const string PLAYER_FIGURE = "player_figure", MINI_MAP_INFIX = "_mini_";
}
