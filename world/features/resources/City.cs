using System.Text.Json.Serialization;

namespace Tessary.World.Features;

internal sealed partial class City
{
    public Stock Stock { get; set; } = new();

    public Dictionary<int, int> PackagesBought { get; set; } = [];

    /// <summary>How many diamonds the present request may take. Without a word from the player there is no limit.</summary>
    [JsonIgnore]
    public int? AgreedPremium { get; set; }

    /// <summary>How many diamonds the present request has taken.</summary>
    [JsonIgnore]
    public int PaidPremium { get; set; }

    /// <summary>The good of each quality that relics boost.</summary>
    public List<string> BoostedGoods { get; set; } = [];
}
