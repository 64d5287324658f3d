namespace Tessary.Client.Engine.Ui.Progress;

/// <summary>Shows what a production yields, and how much of it.</summary>
public sealed class ProductionInfoComponent : ProgressInfoComponent
{
    [Wired] private ProgressTextDisplayStyle progressTextDisplayStyle = ProgressTextDisplayStyle.TotalTimes;

    public int Revenue { get; set => Change(ref field, value); } = -1;

    public int TotalRevenue { get; set => Change(ref field, value); } = -1;

    public string RevenueName { get; set => Change(ref field, value); } = "";

    public void SetTextDisplayStyle(ProgressTextDisplayStyle style) => Change(ref progressTextDisplayStyle, style);

    public void SetResourceTextColor(Color color) => RevenueText?.Color = color;

    private void Change<T>(ref T field, T value)
    {
        if (EqualityComparer<T>.Default.Equals(field, value))
            return;
        field = value;
        RevenueText?.Text = progressTextDisplayStyle switch
        {
            ProgressTextDisplayStyle.Partial => $"{Revenue}/{TotalRevenue} {RevenueName}",
            ProgressTextDisplayStyle.TotalTimes when !string.IsNullOrEmpty(RevenueName) => $"{TotalRevenue} x {RevenueName}",
            _ => $"{TotalRevenue} {RevenueName}",
        };
    }
}
