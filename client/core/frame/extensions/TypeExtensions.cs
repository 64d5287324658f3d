namespace Tessary.Client.Core.Frame.Extensions;

public static class TypeExtensions
{
    /// <summary>The type's name with its type arguments, such as <c>Dictionary&lt;String, List&lt;Int32&gt;&gt;</c>.</summary>
    public static string GetTypeNameIncludingGenerics(this Type type) => type.IsGenericType
        ? $"{type.Name.Split('`')[0]}<{string.Join(", ", type.GetGenericArguments().Select(GetTypeNameIncludingGenerics))}>"
        : type.Name;
}
