namespace Tessary.Client.Game.Research;

public enum TooltipComponentType
{
    Title = 0,
    Description = 1,
    Unknown = 2,
}

public static class TooltipComponentTypeExtension
{
    /// <summary>The name of the template that shows it; null for an unknown one.</summary>
    public static string? AsString(this TooltipComponentType type) => type switch
    {
        TooltipComponentType.Title => "title",
        TooltipComponentType.Description => "description",
        _ => null,
    };
}
