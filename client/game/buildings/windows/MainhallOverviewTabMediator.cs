namespace Tessary.Client.Game.Buildings.Windows;

/// <summary>The main hall's stats, and the goods that the city has in store.</summary>
public sealed class MainhallOverviewTabMediator : BaseCityEntityContent;
