/*
 * Describes a goods province and its progress; an implementation may ignore the setters, as
 * EmptyGoodProvince does.
 */
namespace Tessary.Client.Game.WorldMap.Provinces;

public interface IGoodProvince : IWorldMapProvince
{
    string GoodId { get; }

    /// <summary>The distance from the player's city.</summary>
    int Distance { get; }

    int NumberOfCompletedEncounters { get; set; }

    int NumberOfTotalEncounters { get; set; }

    bool IsCompleted { get; }
}
