namespace Tessary.Api.Json.Codecs;

internal static class TypeNames
{
    /// <summary>The short name, generic arguments included.</summary>
    public static string Of(Type type) => type.IsGenericType
        ? $"{type.Name[..type.Name.IndexOf('`')]}<{string.Join(", ", type.GenericTypeArguments.Select(Of))}>"
        : type.Name;
}
