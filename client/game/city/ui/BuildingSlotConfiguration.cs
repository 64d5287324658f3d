namespace Tessary.Client.Game.City.Ui;

/// <summary>What one card of the build menu shows.</summary>
public sealed class BuildingSlotConfiguration;
