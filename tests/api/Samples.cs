using System.Collections;
using System.Globalization;
using Tessary.Api.Json;
using Tessary.Api.Records;

namespace Tessary.Api.Tests;

/// <summary>Makes values of any wire type with every field set, and describes them without the help of the encoder.</summary>
internal sealed class Samples(int seed)
{
    private const int Deepest = 5;
    private readonly Random random = new(seed);

    public static string Describe(object? value) => value switch
    {
        null => "null",
        string text => $"'{text}'",
        AbstractVO => $"{value.GetType().Name}({Join(value.GetType().GetFields().Select(field => field.GetValue(value)))})",
        IDictionary map => $"{{{Join(map.Keys)} => {Join(map.Values)}}}",
        IEnumerable list => $"[{Join(list)}]",
        _ => string.Create(CultureInfo.InvariantCulture, $"{value}"),
    };

    public object Record(Type exactType, int depth = 0)
    {
        var record = Activator.CreateInstance(exactType)!;
        foreach (var field in exactType.GetFields().Where(field => depth < Deepest || field.FieldType.IsValueType))
            field.SetValue(record, Value(field.FieldType, depth + 1));
        return record;
    }

    public object Value(Type type, int depth = 0)
    {
        if (type.IsAssignableTo(typeof(AbstractVO)))
            return Record(random.GetItems(VoTable.Types.Where(each => each.IsAssignableTo(type)).ToArray(), 1)[0], depth);
        if (type == typeof(object))
            return Value(random.GetItems([typeof(int), typeof(string), typeof(bool), typeof(TargetVO)], 1)[0], depth);
        if (type == typeof(int) || type == typeof(int?))
            return random.Next(int.MinValue, int.MaxValue);
        if (type == typeof(uint))
            return uint.MaxValue - (uint)random.Next();
        if (type == typeof(double))
            return random.NextDouble() * 1e6 - 5e5;
        if (type == typeof(bool))
            return random.Next(4) > 0;
        if (type == typeof(string))
            return $"{random.Next()} \"ü\\\n森🌲";

        var collection = Activator.CreateInstance(type)!;
        var kinds = type.GenericTypeArguments;
        for (var count = 0; count < 2; count++)
        {
            if (collection is IDictionary map)
                map.Add(Value(kinds[0]), Value(kinds[1], depth + 1));
            else
                ((IList)collection).Add(Value(kinds[0], depth + 1));
        }

        return collection;
    }

    private static string Join(IEnumerable values) => string.Join(", ", values.Cast<object?>().Select(Describe));
}
