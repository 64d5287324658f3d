using System.Text.Json;
using Tessary.Api.Records;

namespace Tessary.Api.Json.Codecs;

/// <summary>
/// Reads and writes records of the class <typeparamref name="T"/> and its subclasses. The JSON names the record's class. If no
/// fitting class is named, the record is read as a <typeparamref name="T"/>.
/// </summary>
internal sealed class JsonVOConverter<T> : Codec<T> where T : AbstractVO
{
    private readonly RecordPlan expected = RecordPlan.Of(typeof(T));

    // Each plan reads the records of one class. Threads need no lock, because the array is replaced and never changed. If two
    // threads add a plan at the same time, one plan is lost. It is added again when its class is next read.
    private RecordPlan[] knownPlans = typeof(T).IsAbstract ? [] : [RecordPlan.Of(typeof(T))];

    private static string Name => typeof(T).Name;

    public override bool TryRead(ref WireReader reader, out T? value)
    {
        value = reader.Token == JsonTokenType.StartObject
            ? (T?)ChoosePlan(ref reader)?.Read(ref reader)
            : ReadMisshapen(ref reader);
        return true;
    }

    protected override void WriteValue(WireWriter writer, T value) =>
        (value.GetType() == typeof(T) ? expected : RecordPlan.Of(value.GetType())).Write(writer, value);

    private RecordPlan? ChoosePlan(ref WireReader reader)
    {
        var start = reader.Json;
        ref var json = ref reader.Json;
        if (json.Read() && json.TokenType == JsonTokenType.PropertyName && json.ValueSpan.SequenceEqual(JsonConsts.Utf8ClassTag)
            && json.Read() && json.TokenType == JsonTokenType.String)
        {
            foreach (var plan in knownPlans)
            {
                if (json.ValueSpan.SequenceEqual(plan.ClassName))
                    return plan;
            }
        }

        json = start;
        return LookUp(ref reader, WireReader.FindClassName(start));
    }

    private RecordPlan? LookUp(ref WireReader reader, string? className)
    {
        var named = VoTable.GetTypeForName(className);
        if (named is not null && named.IsAssignableTo(typeof(T)))
        {
            var plan = RecordPlan.Of(named);
            if (Array.IndexOf(knownPlans, plan) < 0)
                knownPlans = [.. knownPlans, plan];
            return plan;
        }

        if (className is null)
            reader.Log?.Warning($"No \"__class__\" property in VO - using default type: {Name} at {reader.Path}");
        reader.Log?.Warning(named is null
            ? $"No type found for class {className} using default type {Name} at {reader.Path}"
            : $"Type of {Name} expected, but found element of  {named.Name} which is not a child, "
                + $"using default type {Name} at {reader.Path}");
        if (!typeof(T).IsAbstract)
            return expected;

        reader.Json.Skip();
        return null;
    }

    private T? ReadMisshapen(ref WireReader reader)
    {
        if (reader.Token != JsonTokenType.StartArray)
        {
            reader.Log?.Warning($"Expected VO Object but found {reader.Token} for {Name} at {reader.Path}");
            return null;
        }

        reader.Log?.Warning($"Expected VO {Name} but found Array - trying to parse first object");
        T? first = null;
        for (var index = 0; reader.NextItem(index); index++)
        {
            if (index == 0)
                first = ReadOrDefault(ref reader);
            else
                reader.Json.Skip();
        }

        return first;
    }
}
