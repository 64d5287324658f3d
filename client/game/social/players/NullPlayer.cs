namespace Tessary.Client.Game.Social.Players;

/// <summary>Stands where no player is known.</summary>
public sealed class NullPlayer() : BasePlayer(0, null, null, null), IPlayer
{
    public string? CityName => null;

    public IGuildInfo? GuildInfo => null;
}
