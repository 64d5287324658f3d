using Tessary.Client.Core.Accounts;

namespace Tessary.Client.Game.Social.Players;

/// <summary>The owner of a city that is only scenery.</summary>
public sealed class VirtualProvincePlayerInformation(Race race) : IProvincePlayerInformation
{
    public IBasePlayer Player { get; } = new BasePlayer(PlayerConstants.UNDEFINED_PLAYER_ID, "", race, "");

    public bool IsKnown => true;

    public int Level => 1;

    public IGuildInfo? GuildInfo { get; set; }

    /// <summary>Always 0, whatever is set.</summary>
    public int RemainingTime { get => 0; set { } }

    public bool HasGuild => false;

    public bool HasAncientWonder => false;
}
