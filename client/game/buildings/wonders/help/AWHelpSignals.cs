namespace Tessary.Client.Game.Buildings.Wonders.Help;

/// <summary>There is a player to help, or there is none any more.</summary>
public sealed class AWHelpModelPlayerAssignedSignal : Signal<AWHelpModelPlayerAssignedSignal>;

public sealed class AwHelpOtherPlayerModelChangedSignal : Signal<AwHelpOtherPlayerModelChangedSignal, IAWHelpOtherPlayerModel>;

public sealed class AwHelpOtherPlayerModelInvalidatedSignal
    : Signal<AwHelpOtherPlayerModelInvalidatedSignal, IAWHelpOtherPlayerModel>;
