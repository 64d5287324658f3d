using Tessary.Client.Game.City.Grid;

namespace Tessary.Client.Game.City.Expansions;

/// <summary>The block's corner, the offer, and whether diamonds pay for what is missing.</summary>
public sealed class BuyExpansionCommand : Command<GridPosition, ExpansionConfig, bool>;
