namespace Tessary.Client.Game.Events.Challenges;

public sealed record ChallengeEventSlotType(string Id, string Title, string Icon);

public enum ChallengeEventSlotTypeId
{
    Produce,
    Spend,
    Unknown,
}

/// <summary>A product or a spell that earns medals.</summary>
/// <param name="BaseNames">The buildings in which the product earns medals.</param>
/// <param name="SubType">The number of the product, counted from 1, or the id of the spell.</param>
/// <param name="Icon">The name of a picture. If it is empty, the product's own picture is shown.</param>
public sealed record ChallengeEventSlot(
    string[]? BaseNames, ChallengeEventSlotTypeId TypeId, string SubType, int Medals, int Position, string Title, string? Icon)
{
    public string? Icon { get; } = ConvertIconName(Icon);

    /// <summary>Converts a name such as "quality2" to "quality_2". Other names stay as they are.</summary>
    public static string? ConvertIconName(string? icon)
    {
        var digit = icon?.AsSpan().IndexOfAnyInRange('0', '9') ?? -1;
        return digit >= 0 && icon!.StartsWith("quality", StringComparison.Ordinal) && !icon.Contains('_')
            ? icon.Insert(digit, "_") : icon;
    }

    public override string ToString() =>
        $"TypeId: {TypeId}, SubType: {SubType}, Medals: {Medals}, Position: {Position}, Title: {Title}, Icon: {Icon}";
}
