namespace Tessary.Client.Game.Events.Leagues;

/// <summary>The names of one league's pictures.</summary>
public sealed class EventLeagueSpriteConfig
{
    public string CircleFull { get; set; } = "";

    public string Decoration { get; set; } = "";

    public string Banner { get; set; } = "";
}

/// <summary>The pictures of all leagues, by the number of the league.</summary>
public sealed class EventLeagueSpriteConfigCollection
{
    public Dictionary<int, EventLeagueSpriteConfig> SpriteConfigs { get; set; } = [];
}
