using System.Collections.Concurrent;
using System.Reflection;
using System.Reflection.Metadata;
using System.Reflection.Metadata.Ecma335;

namespace Tessary.Platform.Injection;

/// <summary>
/// Finds what is marked <see cref="InjectAttribute"/> in the assembly's own list. Asking a class for its members instead would make
/// the runtime describe all of them, which are fifty times as many.
/// </summary>
internal static class MarkedMembers
{
    private const BindingFlags Declared = Recipe.AnyMember | BindingFlags.DeclaredOnly;

    private static readonly ConcurrentDictionary<Module, ILookup<int, EntityHandle>?> ByType = new();

    /// <summary>The fields that the class itself declares.</summary>
    public static IEnumerable<FieldInfo> FieldsOf(Type type) => Of(type, HandleKind.FieldDefinition) switch
    {
        [] => [],
        { } marked => marked.Select(token => type.Module.ResolveField(token)!),
        null => type.GetFields(Declared).Where(Recipe.IsMarked),
    };

    /// <summary>The methods that the class itself declares.</summary>
    public static IEnumerable<MethodInfo> MethodsOf(Type type) => Of(type, HandleKind.MethodDefinition) switch
    {
        [] => [],
        { } marked => marked.Select(token => type.Module.ResolveMethod(token)).OfType<MethodInfo>(),
        null => type.GetMethods(Declared).Where(Recipe.IsMarked),
    };

    // Null where only reflection helps: what the list has of a generic class is not made for any types yet.
    private static int[]? Of(Type type, HandleKind kind)
    {
        if (ByType.GetOrAdd(type.Module, Read) is not { } list)
            return null;
        if (!list.Contains(type.MetadataToken))
            return [];
        int[] marked = [.. list[type.MetadataToken].Where(member => member.Kind == kind).Select(member => MetadataTokens.GetToken(member))];
        return marked.Length > 0 && type.IsGenericType ? null : marked;
    }

    // Null for an assembly that was made while the program runs.
    private static ILookup<int, EntityHandle>? Read(Module module)
    {
        if (ListedClass.ReaderOf(module.Assembly) is not { } reader)
            return null;
        var marks = new Dictionary<EntityHandle, bool>();
        List<(int Type, EntityHandle Member)> marked = [];
        foreach (var handle in reader.CustomAttributes)
        {
            var attribute = reader.GetCustomAttribute(handle);
            if (attribute.Parent.Kind is not (HandleKind.FieldDefinition or HandleKind.MethodDefinition))
                continue;
            if (!marks.TryGetValue(attribute.Constructor, out var isMark))
                marks[attribute.Constructor] = isMark = IsInject(reader, attribute.Constructor);
            if (isMark)
                marked.Add((MetadataTokens.GetToken(DeclaringType(reader, attribute.Parent)), attribute.Parent));
        }

        return marked.ToLookup(entry => entry.Type, entry => entry.Member);
    }

    private static TypeDefinitionHandle DeclaringType(MetadataReader reader, EntityHandle member) =>
        member.Kind == HandleKind.FieldDefinition
            ? reader.GetFieldDefinition((FieldDefinitionHandle)member).GetDeclaringType()
            : reader.GetMethodDefinition((MethodDefinitionHandle)member).GetDeclaringType();

    private static bool IsInject(MetadataReader reader, EntityHandle constructor)
    {
        var type = constructor.Kind == HandleKind.MethodDefinition
            ? reader.GetMethodDefinition((MethodDefinitionHandle)constructor).GetDeclaringType()
            : reader.GetMemberReference((MemberReferenceHandle)constructor).Parent;
        var (place, name) = type.Kind switch
        {
            HandleKind.TypeDefinition => NameOf(reader.GetTypeDefinition((TypeDefinitionHandle)type)),
            HandleKind.TypeReference => NameOfReference(reader.GetTypeReference((TypeReferenceHandle)type)),
            _ => default,
        };
        return !name.IsNil && reader.StringComparer.Equals(name, nameof(InjectAttribute))
            && reader.StringComparer.Equals(place, typeof(InjectAttribute).Namespace!);

        static (StringHandle, StringHandle) NameOf(TypeDefinition type) => (type.Namespace, type.Name);
        static (StringHandle, StringHandle) NameOfReference(TypeReference type) => (type.Namespace, type.Name);
    }
}
