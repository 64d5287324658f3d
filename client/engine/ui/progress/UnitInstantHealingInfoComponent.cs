namespace Tessary.Client.Engine.Ui.Progress;

/// <summary>The line above a progress bar that shows how units heal.</summary>
public sealed class UnitInstantHealingInfoComponent : ProgressInfoComponent;
