using System.Reflection;
using System.Reflection.Metadata;
using System.Reflection.Metadata.Ecma335;
using System.Text;

namespace Tessary.Platform.Templates;

/// <summary>
/// A concrete class as its assembly lists it: no generic definition, and nothing that the compiler made up. Most of thousands are
/// never needed, and listing them costs a fraction of what <see cref="Assembly.GetTypes"/> does, which loads them all.
/// </summary>
public sealed class ListedClass
{
    private readonly Module module;
    private readonly MetadataReader reader;
    private readonly TypeDefinitionHandle handle;

    private ListedClass(Module module, MetadataReader reader, TypeDefinitionHandle handle) =>
        (this.module, this.reader, this.handle) = (module, reader, handle);

    /// <summary>Read anew at every call.</summary>
    public string Name => reader.GetString(reader.GetTypeDefinition(handle).Name);

    /// <summary>Those that derive from a class, or themselves implement an interface, of the same assembly.</summary>
    public static IEnumerable<ListedClass> Of<TKind>() where TKind : class
    {
        var (module, reader) = (typeof(TKind).Module, ReaderOf(typeof(TKind).Assembly)!);
        var kind = MetadataTokens.EntityHandle(typeof(TKind).MetadataToken);
        foreach (var handle in reader.TypeDefinitions)
        {
            var type = reader.GetTypeDefinition(handle);
            if (IsConcrete(reader, type) && (typeof(TKind).IsInterface ? Implements(type) : Derives(type)))
                yield return new ListedClass(module, reader, handle);
        }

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

    private static bool IsConcrete(MetadataReader reader, TypeDefinition type) =>
        (type.Attributes & TypeAttributes.Abstract) == 0 && type.GetGenericParameters().Count == 0
        && !reader.StringComparer.StartsWith(type.Name, "<");

    /// <summary>An assembly's classes by name. It makes no text of the thousands of names that nobody asks for.</summary>
    internal sealed class Index
    {
        private readonly Module module;
        private readonly MetadataReader reader;

        // Rows of the assembly's list of types: the last one for each remainder of a name's sum, and the one before each row. Row 0 is none.
        private readonly int[] last, before;

        public Index(Assembly assembly)
        {
            (module, reader) = (assembly.ManifestModule, ReaderOf(assembly)!);
            (last, before) = (new int[reader.TypeDefinitions.Count], new int[reader.TypeDefinitions.Count + 1]);
            foreach (var handle in reader.TypeDefinitions)
            {
                ref var chain = ref last[SumOf(reader.GetTypeDefinition(handle).Name) % last.Length];
                var row = MetadataTokens.GetRowNumber(handle);
                (before[row], chain) = (chain, row);
            }
        }

        public IEnumerable<ListedClass> Named(string name)
        {
            for (var row = last[SumOf(Encoding.UTF8.GetBytes(name)) % last.Length]; row > 0; row = before[row])
            {
                var handle = MetadataTokens.TypeDefinitionHandle(row);
                var type = reader.GetTypeDefinition(handle);
                if (reader.StringComparer.Equals(type.Name, name) && IsConcrete(reader, type))
                    yield return new ListedClass(module, reader, handle);
            }
        }

        private unsafe uint SumOf(StringHandle name)
        {
            var bytes = reader.GetBlobReader(name);
            return SumOf(new ReadOnlySpan<byte>(bytes.StartPointer, bytes.Length));
        }

        private static uint SumOf(ReadOnlySpan<byte> name)
        {
            var sum = 0u;
            foreach (var letter in name)
                sum = 31 * sum + letter;
            return sum;
        }
    }
}
