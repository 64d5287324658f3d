namespace Tessary.Client.Game.Research;

public enum TooltipComponentType
{
    Title = 0,
    Description = 1,
    Unknown = 2,
}

public static class TooltipComponentTypeExtension
{
    /// <summary>Returns the name of the template that shows texts of this type; null for an unknown type.</summary>
    public static string? AsString(this TooltipComponentType type) => type switch
    {
        TooltipComponentType.Title => "title",
        TooltipComponentType.Description => "description",
        _ => null,
    };
}
