namespace Tessary.Client.Engine.Ui.Tooltips.Rows;

/// <summary>Where a value is null, the row keeps what its template shows.</summary>
public readonly record struct TooltipInfoRowData(string? Label, Sprite? Icon, string? IconLabel);
