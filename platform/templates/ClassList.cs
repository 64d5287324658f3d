using System.Collections.Concurrent;
using System.Reflection;
using System.Reflection.Metadata;
using System.Reflection.Metadata.Ecma335;

namespace Tessary.Platform.Templates;

/// <summary>
/// An assembly's own list of its classes and interfaces. Most of thousands are never needed, and finding some here takes a
/// fraction of what <see cref="Assembly.GetTypes"/> does, which loads them all.
/// </summary>
public sealed class ClassList
{
    private static readonly ConcurrentDictionary<Assembly, ClassList> Known = new();

    private readonly Module module;
    private readonly MetadataReader reader;
    private readonly Lazy<ILookup<string, int>> tokens;
    private readonly Lazy<ILookup<int, int>> heirs;

    private unsafe ClassList(Assembly assembly)
    {
        if (!assembly.TryGetRawMetadata(out var start, out var length))
            throw new ArgumentException($"{assembly} was made while the program runs, and has no list.", nameof(assembly));
        (module, reader) = (assembly.ManifestModule, new MetadataReader(start, length));
        tokens = new(() => reader.TypeDefinitions.ToLookup(
            type => reader.GetString(reader.GetTypeDefinition(type).Name), type => MetadataTokens.GetToken(type)));
        heirs = new(() => reader.TypeDefinitions.SelectMany(ParentsOf).ToLookup(pair => pair.Parent, pair => pair.Heir));
    }

    public static ClassList Of(Assembly assembly) => Known.GetOrAdd(assembly, static assembly => new ClassList(assembly));

    /// <summary>Those of that short name, nested ones too.</summary>
    public IEnumerable<Type> Named(string name) => tokens.Value[name].Select(module.ResolveType);

    /// <summary>
    /// The kind itself and all that derive from it or implement it, whatever lies between, in the order of
    /// <see cref="Assembly.GetTypes"/>. The kind is one of this assembly.
    /// </summary>
    public IEnumerable<Type> OfKind(Type kind)
    {
        var found = new SortedSet<int>();
        Add(kind.MetadataToken);

        // All sorts of a generic kind have the same place in the list.
        return found.Select(module.ResolveType).Where(type => type.IsAssignableTo(kind));

        void Add(int token)
        {
            if (!found.Add(token))
                return;
            foreach (var heir in heirs.Value[token])
                Add(heir);
        }
    }

    private IEnumerable<(int Parent, int Heir)> ParentsOf(TypeDefinitionHandle handle)
    {
        var type = reader.GetTypeDefinition(handle);
        return type.GetInterfaceImplementations().Select(each => reader.GetInterfaceImplementation(each).Interface)
            .Append(type.BaseType).Select(parent => (DefinitionOf(parent), MetadataTokens.GetToken(handle)));
    }

    // A generic class with its type parameters given leads to itself. Those of other assemblies may be anything but kinds.
    private int DefinitionOf(EntityHandle type)
    {
        if (type is { Kind: HandleKind.TypeSpecification, IsNil: false })
        {
            var signature = reader.GetBlobReader(reader.GetTypeSpecification((TypeSpecificationHandle)type).Signature);
            signature.ReadSignatureTypeCode();
            signature.ReadCompressedInteger();
            type = signature.ReadTypeHandle();
        }

        return MetadataTokens.GetToken(type);
    }
}
