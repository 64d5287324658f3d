namespace Tessary.Client.Core.Libraries.Toolbox;

/// <summary>
/// Shows a method in the developers' tool box as a switch. The parameter <c>validationToggleMethodName</c> names a method that
/// tells whether the switch is on.
/// </summary>
[AttributeUsage(AttributeTargets.Method)]
public sealed class AddToToolboxToggleAttribute(string validationToggleMethodName, params ToolTag[] tags)
    : AddToToolboxAttribute(tags)
{
    public string ValidationToggleMethodName => validationToggleMethodName;
}
