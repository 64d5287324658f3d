namespace Tessary.Client.Game.City.Treasures;

/// <summary>The server knows them by these names, in any case.</summary>
public enum TreasureHuntType
{
    NEIGHBOURLY_HELP,
    CURRENCY_EVENT,
    VIDEO_AD,
}
