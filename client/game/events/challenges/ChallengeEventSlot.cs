namespace Tessary.Client.Game.Events.Challenges;

public sealed record ChallengeEventSlotType(string Id, string Title, string Icon);

public enum ChallengeEventSlotTypeId
{
    Produce,
    Spend,
    Unknown,
}

/// <summary>One way to earn medals.</summary>
/// <param name="BaseNames">The buildings whose product counts.</param>
/// <param name="SubType">The number of the product, counted from 1, or the id of the spell.</param>
/// <param name="Medals">For each product or spell.</param>
/// <param name="Icon">Empty for the product's own picture.</param>
public sealed record ChallengeEventSlot(
    string[]? BaseNames, ChallengeEventSlotTypeId TypeId, string SubType, int Medals, int Position, string Title, string? Icon)
{
    public string? Icon { get; } = ConvertIconName(Icon);

    /// <summary>Goods of a quality are asked for as "quality2", but their pictures are called "quality_2".</summary>
    public static string? ConvertIconName(string? icon)
    {
        var digit = icon?.AsSpan().IndexOfAnyInRange('0', '9') ?? -1;
        return digit >= 0 && icon!.StartsWith("quality", StringComparison.Ordinal) && !icon.Contains('_')
            ? icon.Insert(digit, "_") : icon;
    }
}
