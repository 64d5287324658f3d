namespace Tessary.Client.Game.Hud.Indicators;

/// <summary>
/// Tells the server that the player has seen the news behind a badge. The badge disappears when the server has sent new numbers.
/// </summary>
public sealed class ClearIndicatorCommand : Command<IndicatorId>;

/// <inheritdoc cref="ClearIndicatorCommand"/>
public sealed class ClearIndicatorGroupCommand : Command<IndicatorId>;
