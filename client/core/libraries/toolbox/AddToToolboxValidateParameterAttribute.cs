namespace Tessary.Client.Core.Libraries.Toolbox;

/// <summary>Lists a method whose parameter takes only the values that the named getter of that class lists.</summary>
[AttributeUsage(AttributeTargets.Method)]
public sealed class AddToToolboxValidateParameterAttribute(string getterName, Type targetClass, params ToolTag[] tags)
    : AddToToolboxAttribute(tags)
{
    public string LimitedParameterGetterName => getterName;

    public Type TargetClass => targetClass;
}
