namespace Tessary.Client.Game.Hud.Indicators;

/// <summary>Tells the server that the player has seen the news. The badge disappears with the server's next list.</summary>
public sealed class ClearIndicatorCommand : Command<IndicatorId>;

/// <inheritdoc cref="ClearIndicatorCommand"/>
public sealed class ClearIndicatorGroupCommand : Command<IndicatorId>;
