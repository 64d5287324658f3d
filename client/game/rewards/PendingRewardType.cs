/*
 * Names the occasions for which PendingRewardSpriteResolver picks a portrait.
 */
namespace Tessary.Client.Game.Rewards;

public enum PendingRewardType
{
    Tournament,
    Spire,
    FellowshipAdventure,
    AncientWonder,
}
