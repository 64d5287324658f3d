namespace Tessary.Client.Game.City.Windows;

/// <summary>The main hall's stats, and the goods that the city has in store.</summary>
public sealed class MainhallOverviewTabMediator : BaseCityEntityContent;
