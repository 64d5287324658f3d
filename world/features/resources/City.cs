using System.Text.Json.Serialization;

namespace Tessary.World.Features;

internal sealed partial class City
{
    public Stock Stock { get; set; } = new();

    public Dictionary<int, int> PackagesBought { get; set; } = [];

    /// <summary>The most diamonds that the current request may take, as the player has agreed; null for no limit.</summary>
    [JsonIgnore]
    public int? AgreedPremium { get; set; }

    /// <summary>How many diamonds the present request has taken.</summary>
    [JsonIgnore]
    public int PaidPremium { get; set; }

    /// <summary>The favoured goods, one of each quality. Relics raise how much of them the city makes.</summary>
    public List<string> BoostedGoods { get; set; } = [];
}
