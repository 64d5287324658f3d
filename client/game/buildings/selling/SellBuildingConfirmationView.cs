namespace Tessary.Client.Game.Buildings.Selling;

/// <summary>Asks once more before a building is sold that diamonds paid for.</summary>
public sealed class SellBuildingConfirmationView : AbstractSellContent;
