namespace Tessary.Client.Game.Buildings.Wonders;

public static class AncientWonderConstants
{
    public const float HUNDRED_PERCENT = 1;

    /// <summary>The number of broken shards that make a rune.</summary>
    public const int MAX_BROKEN_SHARDS = 10;

    /// <summary>Each bit of a runes mask tells whether one of the wonder's runes has been inserted.</summary>
    public const int EMPTY_RUNES_MASK = 0, FULL_RUNES_MASK = 0x1FF, MAX_RUNES = 9;

    public const int COMPLETE_RUNES_MASK_INSERTION_COST = 0, EMPTY_RUNES_MASK_INSERTION_COST = 1;

    public const string CLICKED_AW_NOTIFICATIONS_PREFS_KEY = "clicked_aw_notifications";
}
