namespace Tessary.Client.Game.City.Views.Land;

/// <summary>The plants that may grow on locked land.</summary>
public sealed record DecorationLibrary
{
    public List<WeightedDecorationSprite> Sprites { get; init; } = [];

    private float SumOfAllWeights => Sprites.Sum(sprite => sprite.Weight);

    /// <summary>Chooses a random plant and returns the name of its picture. Returns null for a gap between the plants.</summary>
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
    /// <summary>The name of the plant's picture. An empty name leaves a gap between the plants.</summary>
    public string Id { get; init; } = "";

    public float Weight { get; init; } = 1;
}
