namespace Tessary.Client.Game.Spire;

public static class SpireConstants
{
    public const string MapBundle = "spire_map", MiniMapBundle = "spire_minimap";
    public const string PortraitBundle = "spire_portrait", BodyBundle = "spire_body";
    public const string EncounterBundle = "spire_encounter", DialogBundle = "spire_dialog";
    public const string MysteryChestBundle = "mysterychest", MYSTERY_CHEST_ICON = "mysterychest_icon";
    public const string PlayerFigure = "player_figure", MiniMapInfix = "_mini_";

    /// <summary>The portrait in the window that shows the contents of a mystery chest.</summary>
    public const string SPIRE_CHEST_PORTRAIT = "portrait_chest";

    public const string MysteryChestButtonIcon = "ui_icon_mysterychest", LEVEL_CONFIG_ASSET_ID = "spire_a_";

    /// <summary>The id of the first encounter on every level.</summary>
    public const int SPIRE_START_ENCOUNTER_ID = 1;

    public const int MAXIMUM_MYSTERY_CHESTS = 4, ENCOUNTERS_PER_CRYSTAL = 4, MAX_ENCOUNTERS = 48;

    /// <summary>How many jokers the player pays to please one spirit in a negotiation without guessing its wish.</summary>
    public const int JOKER_COST = 1;

    /// <summary>The duration of a camera movement that should look instant.</summary>
    public const float INSTANT_CAMERA_PAN_TIME = 0.01f;

    /// <summary>A position off the screen, for objects without a position in the settings.</summary>
    public static readonly Vector2 A_FAR_AWAY_VECTOR = new(9999);
}
