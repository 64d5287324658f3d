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
    private readonly MetadataReader reader;
    private readonly TypeDefinitionHandle handle;

    private ListedClass(Module module, MetadataReader reader, TypeDefinitionHandle handle) =>
        (this.module, this.reader, this.handle) = (module, reader, handle);

    /// <summary>Read anew at every call.</summary>
    public string Name => reader.GetString(reader.GetTypeDefinition(handle).Name);

    /// <summary>All that are no generic definitions and were not made up by the compiler.</summary>
    public static IEnumerable<ListedClass> In(Assembly assembly)
    {
        var (reader, module) = (ReaderOf(assembly)!, assembly.ManifestModule);
        foreach (var handle in reader.TypeDefinitions)
        {
            var type = reader.GetTypeDefinition(handle);
            if ((type.Attributes & TypeAttributes.Abstract) == 0 && type.GetGenericParameters().Count == 0
                && !reader.StringComparer.StartsWith(type.Name, "<"))
                yield return new ListedClass(module, reader, handle);
        }
    }

    /// <summary>Those that derive from a class, or themselves implement an interface, of the same assembly.</summary>
    public static IEnumerable<ListedClass> Of<TKind>() where TKind : class
    {
        var (reader, kind) = (ReaderOf(typeof(TKind).Assembly)!, MetadataTokens.EntityHandle(typeof(TKind).MetadataToken));
        return In(typeof(TKind).Assembly).Where(listed =>
        {
            var type = reader.GetTypeDefinition(listed.handle);
            return typeof(TKind).IsInterface ? Implements(type) : Derives(type);
        });

        bool Implements(TypeDefinition type)
        {
            foreach (var each in type.GetInterfaceImplementations())
            {
                if (reader.GetInterfaceImplementation(each).Interface == kind)
                    return true;
            }

            return false;
        }

        bool Derives(TypeDefinition type) => type.BaseType == kind || (type.BaseType is { Kind: HandleKind.TypeDefinition, IsNil: false }
            && Derives(reader.GetTypeDefinition((TypeDefinitionHandle)type.BaseType)));
    }

    public Type Load() => module.ResolveType(MetadataTokens.GetToken(handle));

    /// <summary>Null for an assembly that was made while the program runs.</summary>
    internal static unsafe MetadataReader? ReaderOf(Assembly assembly) =>
        !assembly.IsDynamic && assembly.TryGetRawMetadata(out var start, out var length) ? new MetadataReader(start, length) : null;
}
