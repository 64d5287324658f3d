namespace Tessary.Client.Engine.Ui.Tooltips.Rows;

/// <summary>What is null leaves the template's own.</summary>
public readonly record struct TooltipInfoRowData(string? Label, Sprite? Icon, string? IconLabel);
