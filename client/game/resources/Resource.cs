/*
 * Pairs a resource type with an amount and provides arithmetic, display text and conversion to and
 * from the server's record. The operators return new instances and accept null operands, so sums
 * can start from a lookup that found nothing. They do not compare the types of two operands;
 * callers have to pair matching ones.
 */
using System.Diagnostics.CodeAnalysis;
using Tessary.Api.Records;

namespace Tessary.Client.Game.Resources;

/// <summary>An amount of one resource type, which can be negative. A sum has the type of the first operand.</summary>
public sealed record Resource(ResourceType Type, int Value)
{
    public Resource(CityGoodVO vo) : this(ResourceType.GetResourceTypeForString(vo.good_id), vo.value)
    {
    }

    /// <summary>
    /// With one null operand, the result is the other operand itself; it is null only if both are.
    /// </summary>
    [return: NotNullIfNotNull(nameof(a)), NotNullIfNotNull(nameof(b))]
    public static Resource? operator +(Resource? a, Resource? b) =>
        a is null || b is null ? a ?? b : new(a.Type, a.Value + b.Value);

    /// <summary>
    /// Negates b and adds it, so 3 - 5 gives -2, and a null a gives -5 for a b of 5. The int factor
    /// picks the overload without rounding, which keeps large amounts exact.
    /// </summary>
    [return: NotNullIfNotNull(nameof(a)), NotNullIfNotNull(nameof(b))]
    public static Resource? operator -(Resource? a, Resource? b) => a + b * -1;

    /// <summary>Rounds up.</summary>
    [return: NotNullIfNotNull(nameof(a))]
    public static Resource? operator *(Resource? a, float factor) =>
        a is null ? null : new(a.Type, (int)MathF.Ceiling(a.Value * factor));

    [return: NotNullIfNotNull(nameof(a))]
    public static Resource? operator *(float factor, Resource? a) => a * factor;

    /// <summary>
    /// Chosen for int factors. The float overload would go through MathF, and a float cannot hold
    /// every int above 16,777,216.
    /// </summary>
    [return: NotNullIfNotNull(nameof(a))]
    public static Resource? operator *(Resource? a, int times) => a is null ? null : new(a.Type, a.Value * times);

    [return: NotNullIfNotNull(nameof(a))]
    public static Resource? operator *(int times, Resource? a) => a * times;

    /// <summary>Rounds toward zero. Returns null when dividing by zero.</summary>
    public static Resource? operator /(Resource? a, int divisor) =>
        a is null || divisor == 0 ? null : new(a.Type, a.Value / divisor);

    /// <summary>Shortens large amounts, except those of premium currency.</summary>
    public string AsFormattedAmount(
        int kiloThreshold = IntegerExtensions.DEFAULT_KILO_THRESHOLD,
        int millionThreshold = IntegerExtensions.DEFAULT_MILLION_THRESHOLD) =>
        Type == ResourceType.PREMIUM
            ? Value.AsFormattedPremiumAmount()
            : Value.AsFormattedAmount(kiloThreshold, millionThreshold);

    public string AsTimesFormattedAmount() =>
        Type == ResourceType.PREMIUM ? Value.AsTimesFormattedPremiumAmount() : Value.AsTimesFormattedAmount();

    public CityGoodVO ToRecord() => new() { good_id = Type.GetName(), value = Value };

    /// <summary>
    /// Also prints a resource whose Type is null.
    /// </summary>
    public override string ToString() => $"Resource: {Type?.GetName() ?? "null"} Value: {Value}";
}
