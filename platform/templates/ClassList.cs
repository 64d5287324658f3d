using System.Collections.Concurrent;
using System.Reflection;
using System.Reflection.Metadata;
using System.Reflection.Metadata.Ecma335;

namespace Tessary.Platform.Templates;

/// <summary>
/// Finds classes and interfaces of an assembly by their name or base type, and loads only those. That takes a fraction of the
/// time of <see cref="Assembly.GetTypes"/>, which loads thousands of classes that are never needed.
/// </summary>
/// <remarks>
/// This class uses plain loops instead of LINQ, because most of it runs only once, when the program starts. For code that runs
/// once, the runtime needs many times longer to prepare LINQ queries than to run them.
/// </remarks>
public sealed class ClassList
{
    private static readonly ConcurrentDictionary<Assembly, ClassList> Known = new();

    private readonly Module module;
    private readonly MetadataReader reader;

    // The assembly's metadata has a numbered row for each class, counted from 1. The fields below store these row numbers.
    // `heirs` lists, for each class or interface, the classes that directly derive from it or implement it.
    private readonly Lazy<List<int>?[]> heirs;
    // The first class for each name. Several classes can have the same name, for example in different namespaces.
    private readonly Lazy<Dictionary<string, int>> names;
    // For each class, the next class with the same name, or 0 if there is none.
    private readonly int[] namesakes;

    private unsafe ClassList(Assembly assembly)
    {
        if (!assembly.TryGetRawMetadata(out var start, out var length))
            throw new ArgumentException($"{assembly} was made while the program runs, and has no list.", nameof(assembly));
        module = assembly.ManifestModule;
        reader = new MetadataReader(start, length);
        namesakes = new int[reader.GetTableRowCount(TableIndex.TypeDef) + 1];
        heirs = new(ReadHeirs);
        names = new(ReadNames);
    }

    public static ClassList Of(Assembly assembly) => Known.GetOrAdd(assembly, static assembly => new ClassList(assembly));

    /// <summary>Finds the classes and interfaces with this name, without its namespace. Also finds nested ones.</summary>
    public IEnumerable<Type> Named(string name)
    {
        for (var row = names.Value.GetValueOrDefault(name); row > 0; row = namesakes[row])
            yield return Resolve(row);
    }

    /// <summary>
    /// Finds a class or interface of this assembly, and all that derive from it or implement it, directly or indirectly. They
    /// come in the order of <see cref="Assembly.GetTypes"/>.
    /// </summary>
    public IEnumerable<Type> OfKind(Type kind)
    {
        var found = new bool[namesakes.Length];
        Add(MetadataTokens.GetRowNumber(MetadataTokens.EntityHandle(kind.MetadataToken)));
        for (var row = 1; row < found.Length; row++)
        {
            // If `kind` is `Handler<A>`, `found` also has the classes that derive from `Handler<B>`. `IsAssignableTo` leaves them
            // out.
            if (found[row] && Resolve(row) is var type && type.IsAssignableTo(kind))
                yield return type;
        }

        void Add(int row)
        {
            if (found[row])
                return;
            found[row] = true;
            foreach (var heir in heirs.Value[row] ?? [])
                Add(heir);
        }
    }

    private Type Resolve(int row) => module.ResolveType(MetadataTokens.GetToken(MetadataTokens.TypeDefinitionHandle(row)));

    private Dictionary<string, int> ReadNames()
    {
        var first = new Dictionary<string, int>(namesakes.Length);
        for (var row = namesakes.Length - 1; row > 0; row--)
        {
            var name = reader.GetString(reader.GetTypeDefinition(MetadataTokens.TypeDefinitionHandle(row)).Name);
            namesakes[row] = first.GetValueOrDefault(name);
            first[name] = row;
        }

        return first;
    }

    private List<int>?[] ReadHeirs()
    {
        var read = new List<int>?[namesakes.Length];
        for (var row = 1; row < read.Length; row++)
        {
            var type = reader.GetTypeDefinition(MetadataTokens.TypeDefinitionHandle(row));
            Add(type.BaseType, row);
            foreach (var implementation in type.GetInterfaceImplementations())
                Add(reader.GetInterfaceImplementation(implementation).Interface, row);
        }

        return read;

        void Add(EntityHandle parent, int heir)
        {
            // If `parent` has type arguments, finds the class without them: `Handler<>` for `Handler<A>`.
            if (parent is { Kind: HandleKind.TypeSpecification, IsNil: false })
            {
                var signature = reader.GetBlobReader(reader.GetTypeSpecification((TypeSpecificationHandle)parent).Signature);
                signature.ReadSignatureTypeCode();
                signature.ReadCompressedInteger();
                parent = signature.ReadTypeHandle();
            }

            // Leaves out base classes and interfaces of other assemblies, because nobody searches for them.
            if (parent is { Kind: HandleKind.TypeDefinition, IsNil: false })
                (read[MetadataTokens.GetRowNumber(parent)] ??= []).Add(heir);
        }
    }
}
