namespace Tessary.Client.Core.Libraries.Toolbox;

/// <summary>Shows a method in the developers' tool box.</summary>
[AttributeUsage(AttributeTargets.Method)]
public class AddToToolboxAttribute(params ToolTag[] tags) : Attribute
{
    public IReadOnlyList<ToolTag> Tags => tags;

    public string OptionalName { get; set; } = "";

    public string Description { get; set; } = "";

    public string URL { get; set; } = "";
}
