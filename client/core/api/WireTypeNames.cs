/*
 * Builds a readable type name recursively: a list of int arrays gives List<Int32[]>, without the
 * arity suffix.
 */
namespace Tessary.Client.Core.Api;

public static class WireTypeNames
{
    /// <summary>The short name, generic arguments included.</summary>
    public static string Of(Type type) => type.IsGenericType
        ? $"{type.Name[..type.Name.IndexOf('`')]}<{string.Join(", ", type.GenericTypeArguments.Select(Of))}>"
        : type.Name;
}
