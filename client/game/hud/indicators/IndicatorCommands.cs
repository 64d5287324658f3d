namespace Tessary.Client.Game.Hud.Indicators;

/// <summary>Tells the server that the player has seen it. The badge goes with the server's next list.</summary>
public sealed class ClearIndicatorCommand : Command<IndicatorId>;

/// <inheritdoc cref="ClearIndicatorCommand"/>
public sealed class ClearIndicatorGroupCommand : Command<IndicatorId>;
