using System.Text.Json.Serialization;

namespace Tessary.World.Features;

/// <summary>
/// What must be done before a wonder can get its next level: runes to be inserted, or knowledge to be gathered.
/// </summary>
internal sealed class WonderPhase
{
    public const int FullMask = 0x1FF;

    /// <summary>The level that the wonder can get after this phase.</summary>
    public int Level { get; set; }

    public int Runes { get; set; }

    /// <summary>Knowledge points, by the player who gave them.</summary>
    public Dictionary<int, int> Given { get; set; } = [];

    /// <summary>
    /// When the player could begin to gather runes or knowledge for this level, in Unix seconds. Once the knowledge is complete,
    /// the time of the last point.
    /// </summary>
    public long Since { get; set; }

    /// <summary>Whether the players who helped have received their prizes.</summary>
    public bool IsPaidOut { get; set; }

    [JsonIgnore]
    public bool NeedsRunes => Level is 1 or 4;

    /// <summary>
    /// The knowledge points that the wonder needs in this phase; 0 if it needs runes, or has its highest level.
    /// </summary>
    [JsonIgnore]
    public int Required => NeedsRunes || Level > WonderDesigns.Levels ? 0 : 20 * Level * Level - 20;

    [JsonIgnore]
    public int Invested => Given.Values.Sum();

    [JsonIgnore]
    public int Missing => Required - Invested;

    [JsonIgnore]
    public bool IsComplete => NeedsRunes ? Runes == FullMask : Missing <= 0;
}
