/*
 * Holds the codecs for numbers, booleans and texts, which accept some values written as another
 * kind of token. What still does not fit goes to WireReader.Reject, which logs it, skips it and
 * returns false. Null is a valid value only for texts and optional ints.
 */
using System.Globalization;
using System.Numerics;
using System.Text;
using System.Text.Json;

namespace Tessary.Api.Json.Codecs;

/// <summary>
/// Reads and writes numbers. Numbers in quotes are accepted as well. If the type holds only whole numbers, fractions are rounded.
/// </summary>
internal class NumberCodec<T> : Codec<T> where T : struct, INumber<T>, IMinMaxValue<T>
{
    private static readonly bool IsWhole = typeof(T) != typeof(double) && typeof(T) != typeof(float);

    public override bool TryRead(ref WireReader reader, out T value)
    {
        value = default;
        if (reader.Token is not (JsonTokenType.Number or JsonTokenType.String))
            return reader.Reject(typeof(T));

        var text = reader.Json.ValueSpan;
        // For whole types this fails on fractions, exponents and overflow, which go on to the
        // double below. For float and double, 1e999 parses as infinity and is rejected.
        if (T.TryParse(text, IsWhole ? NumberStyles.Integer : NumberStyles.Float, CultureInfo.InvariantCulture, out value))
            return T.IsFinite(value) || reader.Reject(typeof(T));
        if (!double.TryParse(text, NumberStyles.Float, CultureInfo.InvariantCulture, out var number))
            return reader.Reject(typeof(T));

        // Halves go to the even neighbour: 2.5 becomes 2 and 3.5 becomes 4.
        number = Math.Round(number);
        value = T.CreateSaturating(number);
        // Clamping changes a number that is out of range, so comparing it with the result finds
        // the overflow. For an int, 3e9 is clamped to 2147483647 and rejected; for a uint, -1
        // becomes 0 and is rejected.
        return double.CreateChecked(value) == number || reader.Reject(typeof(T), "The number is out of range.");
    }

    protected override void WriteValue(WireWriter writer, T value)
    {
        // The int, uint and long values all fit into a long. A type with larger values would make
        // CreateChecked throw.
        if (IsWhole)
            writer.Json.WriteNumberValue(long.CreateChecked(value));
        else
            writer.Json.WriteNumberValue(double.CreateChecked(value));
    }
}

internal sealed class IntCodec : NumberCodec<int>
{
    /// <summary>
    /// Takes the short way for plain ints and leaves quoted numbers, fractions and errors to the
    /// base class.
    /// </summary>
    public override bool TryRead(ref WireReader reader, out int value) =>
        (reader.Token == JsonTokenType.Number && reader.Json.TryGetInt32(out value)) || base.TryRead(ref reader, out value);
}

internal sealed class OptionalIntCodec : Codec<int?>
{
    public override bool TryRead(ref WireReader reader, out int? value)
    {
        value = reader.Token != JsonTokenType.Null && Codec<int>.Instance.TryRead(ref reader, out var number) ? number : null;
        // After a failed read, the int codec has already logged and skipped the value. The token
        // is then not Null, so this returns false.
        return value is not null || reader.Token == JsonTokenType.Null;
    }

    protected override void WriteValue(WireWriter writer, int? value) => writer.Json.WriteNumberValue(value!.Value);
}

/// <summary>Reads and writes booleans. Also accepts "true" and "false" in quotes, and numbers: only 0 is false.</summary>
internal sealed class BoolCodec : Codec<bool>
{
    public override bool TryRead(ref WireReader reader, out bool value)
    {
        value = reader.Token == JsonTokenType.True
            || (reader.Token == JsonTokenType.Number && reader.Json.TryGetDouble(out var number) && number != 0);
        // For a text, TryParse overwrites the value set above. It ignores case, so "True" is
        // accepted, but "1" in quotes is rejected.
        return reader.Token is JsonTokenType.True or JsonTokenType.False or JsonTokenType.Number
            || (reader.Token == JsonTokenType.String && bool.TryParse(reader.Json.GetString(), out value))
            || reader.Reject(typeof(bool));
    }

    protected override void WriteValue(WireWriter writer, bool value) => writer.Json.WriteBooleanValue(value);
}

/// <summary>Reads and writes texts. Also accepts a number or boolean, and returns it as it is written in the JSON.</summary>
internal sealed class StringCodec : Codec<string>
{
    public override bool TryRead(ref WireReader reader, out string? value)
    {
        value = reader.Token switch
        {
            JsonTokenType.String => KnownTexts.Read(ref reader.Json),
            JsonTokenType.Number or JsonTokenType.True or JsonTokenType.False => Encoding.UTF8.GetString(reader.Json.ValueSpan),
            _ => null,
        };
        return value is not null || reader.Token == JsonTokenType.Null || reader.Reject(typeof(string));
    }

    protected override void WriteValue(WireWriter writer, string value) => writer.Json.WriteStringValue(value);
}
