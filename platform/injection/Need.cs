/*
 * Reads from a field or parameter the type and InjectAttribute id to look up; without the
 * attribute, the id is null.
 */
using System.Reflection;

namespace Tessary.Platform.Injection;

/// <summary>One parameter or field that the container must fill.</summary>
internal readonly record struct Need(Type Type, string? Id, bool IsOptional = false, object? Default = null)
{
    public static Need Of(FieldInfo field) => new(field.FieldType, field.GetCustomAttribute<InjectAttribute>()?.Id);

    /// <summary>
    /// Reflection reports null for a default such as TimeSpan wait = default, so a value type gets
    /// a zeroed instance instead.
    /// </summary>
    public static Need Of(ParameterInfo parameter)
    {
        var type = parameter.ParameterType;
        var id = parameter.GetCustomAttribute<InjectAttribute>()?.Id;
        return parameter.HasDefaultValue
            ? new Need(type, id, true, parameter.DefaultValue ?? (type.IsValueType ? Activator.CreateInstance(type) : null))
            : new Need(type, id);
    }
}
