namespace Tessary.Api.Json.Codecs;

internal static class TypeNames
{
    /// <summary>Returns a type's name without its namespace, such as <c>List&lt;String&gt;</c>.</summary>
    public static string Of(Type type) => type.IsGenericType
        ? $"{type.Name[..type.Name.IndexOf('`')]}<{string.Join(", ", type.GenericTypeArguments.Select(Of))}>"
        : type.Name;
}
