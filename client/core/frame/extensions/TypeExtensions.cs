namespace Tessary.Client.Core.Frame.Extensions;

public static class TypeExtensions
{
    /// <summary>The name as one would write it: <c>Dictionary&lt;String, List&lt;Int32&gt;&gt;</c>.</summary>
    public static string GetTypeNameIncludingGenerics(this Type type) => type.IsGenericType
        ? $"{type.Name.Split('`')[0]}<{string.Join(", ", type.GetGenericArguments().Select(GetTypeNameIncludingGenerics))}>"
        : type.Name;
}
