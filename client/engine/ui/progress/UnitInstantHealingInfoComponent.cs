namespace Tessary.Client.Engine.Ui.Progress;

/// <summary>The line of text above the progress bar of units that are being healed.</summary>
public sealed class UnitInstantHealingInfoComponent : ProgressInfoComponent;
