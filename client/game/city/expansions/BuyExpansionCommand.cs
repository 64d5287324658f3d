using Tessary.Client.Game.City.Grid;

namespace Tessary.Client.Game.City.Expansions;

/// <summary>Buys a block of land. The parameters are its top corner, the offer, and whether to pay with diamonds.</summary>
public sealed class BuyExpansionCommand : Command<GridPosition, ExpansionConfig, bool>;
