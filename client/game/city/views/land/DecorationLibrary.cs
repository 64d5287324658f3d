namespace Tessary.Client.Game.City.Views.Land;

/// <summary>What may grow on locked land.</summary>
public sealed record DecorationLibrary
{
    public List<WeightedDecorationSprite> Sprites { get; init; } = [];

    private float SumOfAllWeights => Sprites.Sum(sprite => sprite.Weight);

    /// <summary>Picks a random picture; null where nothing is to grow. Always takes exactly one random number.</summary>
    public string? GetRandomSpriteId(RandomSource random)
    {
        var rest = random.Value() * SumOfAllWeights;
        foreach (var sprite in Sprites)
        {
            rest -= sprite.Weight;
            if (rest <= 0)
                return string.IsNullOrWhiteSpace(sprite.Id) ? null : sprite.Id;
        }

        return null;
    }
}

public sealed record WeightedDecorationSprite
{
    /// <summary>The name of the picture; an empty one leaves the place bare.</summary>
    public string Id { get; init; } = "";

    public float Weight { get; init; } = 1;
}
