namespace Tessary.Client.Core.Libraries.Toolbox;

/// <summary>Lists a method as a switch, whose state the named method reports.</summary>
[AttributeUsage(AttributeTargets.Method)]
public sealed class AddToToolboxToggleAttribute(string validationToggleMethodName, params ToolTag[] tags)
    : AddToToolboxAttribute(tags)
{
    public string ValidationToggleMethodName => validationToggleMethodName;
}
