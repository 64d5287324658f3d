namespace Tessary.Client.Game.Buildings.Windows;

/// <summary>A tab that shows the main hall's stats and the goods in the city's storage.</summary>
public sealed class MainhallOverviewTabMediator : BaseCityEntityContent;
