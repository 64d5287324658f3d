namespace Tessary.Client.Game.Events.Leagues;

/// <summary>The names of one league's pictures.</summary>
public sealed class EventLeagueSpriteConfig
{
    public string CircleFull { get; set; } = "";

    public string Decoration { get; set; } = "";

    public string Banner { get; set; } = "";
}

/// <summary>A settings record: the pictures of each league, by its number.</summary>
public sealed class EventLeagueSpriteConfigCollection
{
    public Dictionary<int, EventLeagueSpriteConfig> SpriteConfigs { get; set; } = [];
}
