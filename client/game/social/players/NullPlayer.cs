namespace Tessary.Client.Game.Social.Players;

/// <summary>A placeholder for an unknown player.</summary>
public sealed class NullPlayer() : BasePlayer(0, null, null, null), IPlayer
{
    public string? CityName => null;

    public IGuildInfo? GuildInfo => null;
}
