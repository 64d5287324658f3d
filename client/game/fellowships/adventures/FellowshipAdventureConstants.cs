namespace Tessary.Client.Game.Fellowships.Adventures;

public static class FellowshipAdventureConstants
{
    /// <summary>The number of the last stage, the endless pit. It cannot be completed: new waypoints keep opening.</summary>
    public const int ENDLESS_PIT_DIFFICULTY = 4;

    public const int MAX_CHESTS_PER_WAYPOINT = 3;

    public const int QUEST_COMPLETED_COUNT_CAP = 99;

    public const string STAGE_FINISH_NAME = "stage_finish", FELLOWSHIP_ADVENTURE_MAP_ASSETBUNDLE_NAME = "fa_map",
        FELLOWSHIP_ADVENTURE_BACKGROUNDS_ASSETBUNDLE_NAME = "fellowship_adventure";
}
