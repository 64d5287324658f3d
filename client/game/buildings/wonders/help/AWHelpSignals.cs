/*
 * Signals that announce a request to see another player's wonders, and the replacement or loss of
 * that player's data, with the model as payload.
 */
namespace Tessary.Client.Game.Buildings.Wonders.Help;

/// <summary>The player wants to see another player's wonders.</summary>
public sealed class AWHelpModelPlayerAssignedSignal : Signal<AWHelpModelPlayerAssignedSignal>;

public sealed class AwHelpOtherPlayerModelChangedSignal : Signal<AwHelpOtherPlayerModelChangedSignal, IAWHelpOtherPlayerModel>;

public sealed class AwHelpOtherPlayerModelInvalidatedSignal
    : Signal<AwHelpOtherPlayerModelInvalidatedSignal, IAWHelpOtherPlayerModel>;
