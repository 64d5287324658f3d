namespace Tessary.Client.Engine.Ui.Tooltips.Rows;

/// <summary>The content of one row in a tooltip. If a value is null, the row keeps the text or icon that it has.</summary>
public readonly record struct TooltipInfoRowData(string? Label, Sprite? Icon, string? IconLabel);
