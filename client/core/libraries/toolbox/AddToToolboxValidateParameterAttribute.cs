namespace Tessary.Client.Core.Libraries.Toolbox;

/// <summary>
/// Shows a method with a parameter in the developers' tool box. The getter <c>getterName</c> of <c>targetClass</c> returns the
/// values that the parameter can take.
/// </summary>
[AttributeUsage(AttributeTargets.Method)]
public sealed class AddToToolboxValidateParameterAttribute(string getterName, Type targetClass, params ToolTag[] tags)
    : AddToToolboxAttribute(tags)
{
    public string LimitedParameterGetterName => getterName;

    public Type TargetClass => targetClass;
}
