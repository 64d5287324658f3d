namespace Tessary.Client.Game.Events.Leagues;

/// <summary>A settings record: the pictures of each league, by its number.</summary>
public sealed class EventLeagueSpriteConfigCollection
{
    public Dictionary<int, EventLeagueSpriteConfig> SpriteConfigs { get; set; } = [];
}
