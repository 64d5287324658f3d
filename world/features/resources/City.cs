using System.Text.Json.Serialization;

namespace Tessary.World.Features;

internal sealed partial class City
{
    public Stock Stock { get; set; } = new();

    public Dictionary<int, int> PackagesBought { get; set; } = [];

    /// <summary>
    /// How many diamonds the current request may cost at most. The player has agreed to this price. Null for no limit.
    /// </summary>
    [JsonIgnore]
    public int? AgreedPremium { get; set; }

    /// <summary>How many diamonds the current request has cost so far.</summary>
    [JsonIgnore]
    public int PaidPremium { get; set; }

    /// <summary>The city's favoured goods, one of each quality. Relics increase their production.</summary>
    public List<string> BoostedGoods { get; set; } = [];
}
