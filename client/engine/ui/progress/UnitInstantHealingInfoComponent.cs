namespace Tessary.Client.Engine.Ui.Progress;

/// <summary>The progress panel of the window in which units are healed.</summary>
public sealed class UnitInstantHealingInfoComponent : ProgressInfoComponent;
