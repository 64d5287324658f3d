/*
 * Reports a missing required building asset by its config id, with the game state and its status
 * as context.
 */
namespace Tessary.Client.Core.Frame.Tracking.Events;

public sealed class RequiredBuildingAssetMissingEvent(string configId, string currentGameState, string gameStateStatus)
    : CustomEvent(
        "RequiredBuildingAssetMissing",
        ("City Entity Config", configId), ("Current Game State", currentGameState), ("Game State Status", gameStateStatus));
