/*
 * Tests the binary serializer by its exact bytes, by round trips and by the failures it must
 * raise. Write and Read turn values into hex text and back, always with a declared type, and that
 * type decides how the bytes are read. A serializer knows the types given to its constructor or to
 * AddTypes; an object is written as the id of its type followed by its fields. The private classes
 * at the end are shaped for single rules, such as inheritance, initial values and nesting.
 */
using System.Globalization;
using System.Reflection;
using System.Reflection.Emit;
using Tessary.Api.Json;
using Tessary.Api.Records;
using Tessary.Client.Core.Content.Serialization;

namespace Tessary.Client.Tests.Core.Content.Serialization;

public sealed class SerializerTests
{
    /// <summary>
    /// Integers go out seven bits at a time, lowest first, with the high bit set while more follow.
    /// Signed ones are zigzagged before that: 150 becomes 300, whose low bits 2C give AC and whose
    /// rest gives 02, the same bytes as the unsigned 300. A signed byte stays one raw byte. A float
    /// is widened to a double, so 1f and 1.0 agree. The decimal -1.5 is 15, then 0, then 3: scale 1
    /// doubled, plus 1 for the sign.
    /// </summary>
    public static TheoryData<object?, Type, string> Encodings => new()
    {
        { 150, typeof(int), "AC02" },
        { -2, typeof(int), "03" },
        { int.MinValue, typeof(int), "FFFFFFFF0F" },
        { uint.MaxValue, typeof(uint), "FFFFFFFF0F" },
        { long.MinValue, typeof(long), "FFFFFFFFFFFFFFFFFF01" },
        { 300ul, typeof(ulong), "AC02" },
        { (short)-1, typeof(short), "01" },
        { (sbyte)-1, typeof(sbyte), "FF" },
        { 'é', typeof(char), "E901" },
        { true, typeof(bool), "01" },
        { 1.0, typeof(double), "80808080808080F83F" },
        { 1f, typeof(float), "80808080808080F83F" },
        { -1.5m, typeof(decimal), "0F0003" },
        { new DateTime(1), typeof(DateTime), "02" },
        { null, typeof(string), "00" },
        { "", typeof(string), "01" },
        { "é", typeof(string), "0301C3A9" },
        { new byte[] { 255 }, typeof(byte[]), "02FF" },
        { new[] { "a", null }, typeof(string[]), "0302016100" },
        { new List<int> { 1, -1 }, typeof(List<int>), "030201" },
        { new Dictionary<int, bool> { [2] = true }, typeof(Dictionary<int, bool>), "020401" },
        { DayOfWeek.Tuesday, typeof(DayOfWeek), "04" },
    };

    /// <summary>
    /// Lengths are stored plus one, which leaves 0 for null and 1 for empty. A string that is not
    /// empty also carries its character count: "é" is 03 for two bytes, 01 for one character, then
    /// C3A9. The rows are enumerated when the test runs, not at discovery.
    /// </summary>
    [Theory]
    [MemberData(nameof(Encodings), DisableDiscoveryEnumeration = true)]
    public void Values_have_their_encodings(object? value, Type type, string bytes)
    {
        var serializer = new Serializer([type]);

        Assert.Equal(bytes, Write(serializer, value, type));
        Assert.Equal(value, Read(serializer, bytes, type));
    }

    [Fact]
    public void An_object_is_its_id_and_its_fields_base_first()
    {
        var serializer = new Serializer([typeof(Animal), typeof(Dog)]);
        var bytes = Write(serializer, new Dog { legs = 4, age = 1, Name = "", mood = 9 }, typeof(Animal));

        // 02 is the id of Dog, 08 the inherited legs, 01 the empty Name and 02 the age. Name comes
        // before age although it is declared after it, and mood is not written.
        Assert.Equal("02080102", bytes);
        Assert.Equal(new Dog { legs = 4, age = 1, Name = "" }, Read(serializer, bytes, typeof(Animal)));
        // A stored zero has to replace the initial value 4 of legs; skipping it would bring back a
        // dog with four.
        Assert.Equal(new Dog { legs = 0 }, Read(serializer, "02000000", typeof(Animal)));
        Assert.Equal("01", Write(serializer, new object(), typeof(object)));
        // A subclass that was not registered fails on writing, even where its base class is known.
        Assert.Throws<KeyNotFoundException>(() => Write(new Serializer([typeof(Animal)]), new Dog(), typeof(Animal)));
    }

    [Fact]
    public void Fields_come_back_whether_they_are_as_in_a_new_object_or_not()
    {
        var serializer = new Serializer([typeof(Cage)]);
        // The first cage keeps its initial values and the second differs in all of them. Its null
        // and 0 would come back as "" and 1 if the reader left such fields untouched.
        Cage[] cages = [new(), new() { name = null, width = 0, price = 1.5m, closed = DayOfWeek.Monday }];

        Assert.Equal(cages, cages.Select(cage => Read(serializer, Write(serializer, cage, typeof(Cage)), typeof(Cage))));
    }

    /// <summary>
    /// In order: no byte at all, a number that breaks off, a 32-bit number running into a sixth
    /// byte, a length of 2147483646 with nothing behind it, a byte that is not UTF-8, the key 1
    /// twice, an unknown id, and the id of object where a Dog is due. The huge length must end as a
    /// missing byte, not as a huge allocation.
    /// </summary>
    [Theory]
    [InlineData("", typeof(bool), typeof(EndOfStreamException))]
    [InlineData("80", typeof(int), typeof(EndOfStreamException))]
    [InlineData("FFFFFFFF8F00", typeof(int), typeof(ArgumentException))]
    [InlineData("FFFFFFFF07", typeof(long[]), typeof(EndOfStreamException))]
    [InlineData("0201FF", typeof(string), typeof(ArgumentException))]
    [InlineData("0302000200", typeof(Dictionary<int, bool>), typeof(ArgumentException))]
    [InlineData("7F", typeof(Dog), typeof(InvalidDataException))]
    [InlineData("01", typeof(Dog), typeof(InvalidDataException))]
    public void Damaged_bytes_fail(string bytes, Type type, Type failure) =>
        Assert.IsType(failure, Record.Exception(() => Read(new Serializer([type]), bytes, type)), exactMatch: false);

    /// <summary>
    /// Each byte 02 opens another Link inside the one before. A stack overflow cannot be caught and
    /// would end the process, so the reader has to check the stack and throw first.
    /// </summary>
    [Fact]
    public void Endless_nesting_fails_instead_of_ending_the_process() => Assert.Throws<InsufficientExecutionStackException>(
        () => Read(new Serializer([typeof(Link)]), string.Concat(Enumerable.Repeat("02", 2_000_000)), typeof(Link)));

    [Fact]
    public void The_digest_notices_whatever_moves_a_byte()
    {
        // Builds a type called Row with the given fields in a fresh assembly, so that two digests
        // differ by nothing but the fields.
        static string Digest(params (string Name, Type Type)[] fields)
        {
            var type = AssemblyBuilder.DefineDynamicAssembly(new AssemblyName("Build"), AssemblyBuilderAccess.RunAndCollect)
                .DefineDynamicModule("Build").DefineType("Row");
            foreach (var field in fields)
                type.DefineField(field.Name, field.Type, FieldAttributes.Public);
            return new Serializer([type.CreateType(), typeof(int), typeof(string)]).GetSHA256();
        }

        string[] builds =
        [
            Digest(("a", typeof(int))), Digest(("b", typeof(int))), Digest(("a", typeof(string))),
            Digest(("a", typeof(int)), ("b", typeof(int))),
        ];

        // A changed field name, a changed field type and an added field must each give another
        // digest.
        Assert.Distinct(builds);
        // The same fields built anew give the first digest again, so it does not hang on the
        // identity of the loaded type.
        Assert.Equal(builds[0], Digest(("a", typeof(int))));
    }

    [Theory]
    [InlineData(typeof(Dog), 0u, "TypeID 0 is reserved")]
    [InlineData(typeof(Dog), 7u, "Type with typeID 7 already added")]
    [InlineData(typeof(Link), 8u, "already added with different TypeID")]
    [InlineData(typeof(Stream), 8u, "is abstract or interface")]
    [InlineData(typeof(List<>), 8u, "contains generic parameters")]
    [InlineData(typeof(int[,]), 8u, "Multi-dim arrays not supported")]
    public void Fixed_ids_must_fit(Type type, uint id, string problem)
    {
        // Link holds id 7 from the start, which makes 7 taken for Dog and 8 a contradiction for
        // Link itself.
        var serializer = new Serializer(new Dictionary<Type, uint> { [typeof(Link)] = 7 });

        // The outer link, the inner link and the null that ends the chain.
        Assert.Equal("070700", Write(serializer, new Link { next = new Link() }, typeof(Link)));
        Assert.Contains(
            problem, Record.Exception(() => serializer.AddTypes(new Dictionary<Type, uint> { [type] = id }))!.Message);
    }

    [Fact]
    public void Every_record_comes_back_as_it_was()
    {
        // Abstract types are registered too, but samples are made only of those that can be
        // created.
        var types = typeof(AbstractVO).Assembly.GetTypes().Where(typeof(AbstractVO).IsAssignableFrom).ToList();
        var serializer = new Serializer(types);
        var records = types.Where(type => !type.IsAbstract).Select(type => (AbstractVO)Sample(type, depth: 0)!).ToList();

        var copy = (List<AbstractVO>)Read(serializer, Write(serializer, records, records.GetType()), records.GetType())!;

        // The lists are compared as JSON text, so the records need no equality of their own.
        Assert.Equal(WireJson.SerializeToString(records), WireJson.SerializeToString(copy));
    }

    /// <summary>
    /// Fills an object with values that are not zero, so that a lost field shows. Numbers and
    /// strings are made from the depth plus one: a number field of a record, at depth 1, gets 2.
    /// </summary>
    private static object? Sample(Type type, int depth)
    {
        if (type.IsPrimitive || type == typeof(string))
            return Convert.ChangeType(depth + 1, type, CultureInfo.InvariantCulture);
        // The depth limit ends types that contain themselves. Setting a value-type field to null
        // by reflection leaves it at its default.
        if (type.IsAbstract || type == typeof(object) || depth > 2)
            return null;
        // A list gets one element and a dictionary one entry, sampled at the depth of the
        // collection, as only fields count as a step down.
        var value = Activator.CreateInstance(type);
        (value as IList)?.Add(Sample(type.GenericTypeArguments[0], depth));
        (value as IDictionary)?.Add(Sample(type.GenericTypeArguments[0], depth)!, Sample(type.GenericTypeArguments[1], depth));
        foreach (var field in type.GetFields(BindingFlags.Instance | BindingFlags.Public))
            field.SetValue(value, Sample(field.FieldType, depth + 1));
        return value;
    }

    private static string Write(Serializer serializer, object? value, Type type)
    {
        var stream = new MemoryStream();
        serializer.Serialize(stream, value, type);
        return Convert.ToHexString(stream.ToArray());
    }

    private static object? Read(Serializer serializer, string bytes, Type type)
    {
        var file = Convert.FromHexString(bytes);
        return serializer.Deserialize(new SerializedBytes(file, file.Length), type);
    }

    /// <summary>
    /// Being records, the animals and cages are compared field by field in the assertions, mood
    /// included.
    /// </summary>
    private record Animal
    {
        public int legs = 4;
    }

    private sealed record Dog : Animal
    {
        public int age;
        public string? Name;
        [NonSerialized] public int mood;
    }

    private sealed record Cage
    {
        public string? name = "";
        public int width = 1;
        public decimal price;
        public DayOfWeek closed;
    }

    private sealed class Link
    {
        public Link? next;
    }
}
