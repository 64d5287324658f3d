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

    /// <summary>Those of the kind's own assembly that can be made: whatever lies between them and the kind.</summary>
    /// <exception cref="InvalidOperationException">One is of the kind, but generic, so that nobody could make it.</exception>
    public static IEnumerable<ListedClass> Of<TKind>() where TKind : class
    {
        var (module, reader) = (typeof(TKind).Module, ReaderOf(typeof(TKind).Assembly)!);
        EntityHandle kind = MetadataTokens.EntityHandle(typeof(TKind).MetadataToken);
        foreach (var handle in reader.TypeDefinitions)
        {
            var type = reader.GetTypeDefinition(handle);
            if ((type.Attributes & TypeAttributes.Abstract) != 0 || !IsOfKind(type))
                continue;
            if (!IsConcrete(reader, type))
                throw new InvalidOperationException($"{reader.GetString(type.Name)} is a {typeof(TKind).Name}, but generic, so that nobody "
                    + "can make it: declare it abstract, or give its type parameters values.");
            yield return new ListedClass(module, reader, handle);
        }

        bool IsOfKind(TypeDefinition type)
        {
            while (true)
            {
                if (typeof(TKind).IsInterface && Implements(type))
                    return true;
                var parent = DefinitionOf(reader, type.BaseType);
                if (parent.IsNil || parent == kind)
                    return !parent.IsNil;
                type = reader.GetTypeDefinition(parent);
            }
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
    }

    public Type Load() => module.ResolveType(MetadataTokens.GetToken(handle));

    /// <summary>Null for an assembly that was made while the program runs.</summary>
    internal static unsafe MetadataReader? ReaderOf(Assembly assembly) =>
        !assembly.IsDynamic && assembly.TryGetRawMetadata(out var start, out var length) ? new MetadataReader(start, length) : null;

    /// <summary>Nil for none and for a class of another assembly. A generic class with its type parameters given leads to itself.</summary>
    private static TypeDefinitionHandle DefinitionOf(MetadataReader reader, EntityHandle type)
    {
        if (type is { Kind: HandleKind.TypeSpecification, IsNil: false })
        {
            var signature = reader.GetBlobReader(reader.GetTypeSpecification((TypeSpecificationHandle)type).Signature);
            if (signature.ReadSignatureTypeCode() != SignatureTypeCode.GenericTypeInstance)
                return default;
            signature.ReadCompressedInteger();
            type = signature.ReadTypeHandle();
        }

        return type.Kind == HandleKind.TypeDefinition ? (TypeDefinitionHandle)type : default;
    }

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
