namespace Tessary.Client.Game.Social.Players;

/// <summary>The owner of a province of the world map.</summary>
public interface IProvincePlayerInformation
{
    IBasePlayer Player { get; }

    bool IsKnown { get; }

    /// <summary>The research chapter that the player has reached, at least 1.</summary>
    int Level { get; }

    IGuildInfo? GuildInfo { get; }

    /// <summary>Seconds until the player can be helped again.</summary>
    int RemainingTime { get; set; }

    bool HasGuild { get; }

    bool HasAncientWonder { get; }
}
