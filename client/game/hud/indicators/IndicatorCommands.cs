namespace Tessary.Client.Game.Hud.Indicators;

/// <summary>Tells the server that the player has seen what a badge announces.</summary>
public sealed class ClearIndicatorCommand : Command<IndicatorId>;

/// <inheritdoc cref="ClearIndicatorCommand"/>
public sealed class ClearIndicatorGroupCommand : Command<IndicatorId>;
