/*
 * Models one mystery chest as an immutable record built from the server's value object. The second
 * constructor translates the rarity and state through two static tables and hands the results to
 * the primary constructor.
 */
using Tessary.Api.Records;

namespace Tessary.Client.Game.Spire.Chests;

public enum MysteryChestRarity
{
    UNKNOWN,
    RARE,
    EPIC,
    LEGENDARY,
}

/// <summary>
/// A chest in state UNKNOWN is neither locked nor unlocked, so the map hides it and ignores clicks.
/// </summary>
public enum MysteryChestState
{
    UNKNOWN,
    LOCKED,
    UNLOCKED,
}

public interface ISpireMysteryChest
{
    /// <summary>The number of the chest's place on the map. The first place has number 1.</summary>
    int ChestLocationId { get; }

    string RewardId { get; }

    MysteryChestRarity Rarity { get; }

    MysteryChestState ChestState { get; }
}

public sealed record SpireMysteryChest(
    int ChestLocationId, string RewardId, MysteryChestRarity Rarity, MysteryChestState ChestState)
    : ISpireMysteryChest
{
    /// <summary>
    /// The wire name "epic" reads as EPIC. A new rarity needs an enum member and a pair here.
    /// </summary>
    private static readonly WireNames<MysteryChestRarity> Rarities = new(
        "UnknownSpireMysteryChestRarity", MysteryChestRarity.UNKNOWN,
        ("rare", MysteryChestRarity.RARE), ("epic", MysteryChestRarity.EPIC), ("legendary", MysteryChestRarity.LEGENDARY));

    private static readonly WireNames<MysteryChestState> States = new(
        "UnknownSpireMysteryChestState", MysteryChestState.UNKNOWN,
        ("locked", MysteryChestState.LOCKED), ("unlocked", MysteryChestState.UNLOCKED));

    public SpireMysteryChest(SpireMysteryChestVO vo)
        : this(vo.chestLocationId, vo.rewardId, Rarities.Read(vo.rarity), States.Read(vo.state))
    {
    }
}
