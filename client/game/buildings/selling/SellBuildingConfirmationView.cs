namespace Tessary.Client.Game.Buildings.Selling;

/// <summary>Asks for confirmation before selling a building that was bought with diamonds.</summary>
public sealed class SellBuildingConfirmationView : AbstractSellContent;
