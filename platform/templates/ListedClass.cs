using System.Reflection;
using System.Reflection.Metadata;
using System.Reflection.Metadata.Ecma335;

namespace Tessary.Platform.Templates;

/// <summary>
/// A concrete class as its assembly lists it. Most of thousands are never needed, and listing them costs a fraction of what
/// <see cref="Assembly.GetTypes"/> does, which loads them all.
/// </summary>
public readonly record struct ListedClass
{
    private readonly Module module;
    private readonly int token;

    private ListedClass(Module module, TypeDefinitionHandle handle, string name) =>
        (this.module, token, Name) = (module, MetadataTokens.GetToken(handle), name);

    public string Name { get; }

    /// <summary>All that are no generic definitions and were not made up by the compiler.</summary>
    public static IEnumerable<ListedClass> In(Assembly assembly)
    {
        var (reader, module) = (ReaderOf(assembly)!, assembly.ManifestModule);
        foreach (var handle in reader.TypeDefinitions)
        {
            var type = reader.GetTypeDefinition(handle);
            if ((type.Attributes & TypeAttributes.Abstract) == 0 && type.GetGenericParameters().Count == 0
                && !reader.StringComparer.StartsWith(type.Name, "<"))
                yield return new ListedClass(module, handle, reader.GetString(type.Name));
        }
    }

    /// <summary>Those that are marked with an attribute of the same assembly.</summary>
    public static IEnumerable<ListedClass> Marked<TAttribute>() where TAttribute : Attribute
    {
        var (reader, module) = (ReaderOf(typeof(TAttribute).Assembly)!, typeof(TAttribute).Module);
        var marks = Array.ConvertAll(typeof(TAttribute).GetConstructors(), constructor => constructor.MetadataToken);
        foreach (var handle in reader.CustomAttributes)
        {
            var attribute = reader.GetCustomAttribute(handle);
            if (attribute.Parent.Kind != HandleKind.TypeDefinition || !marks.Contains(MetadataTokens.GetToken(attribute.Constructor)))
                continue;
            var type = (TypeDefinitionHandle)attribute.Parent;
            yield return new ListedClass(module, type, reader.GetString(reader.GetTypeDefinition(type).Name));
        }
    }

    public Type Load() => module.ResolveType(token);

    /// <summary>Null for an assembly that was made while the program runs.</summary>
    internal static unsafe MetadataReader? ReaderOf(Assembly assembly) =>
        !assembly.IsDynamic && assembly.TryGetRawMetadata(out var start, out var length) ? new MetadataReader(start, length) : null;
}
