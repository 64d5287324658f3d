namespace Tessary.Client.Game.Fellowships.Members;

/// <summary>What the player may do with a member.</summary>
public sealed record GuildMemberContextParameters(
    bool CanChangeStatus, bool CanExpelMember, IGuildMember GuildMember, bool CanBeVisited,
    GuildMemberContextTooltip GuildMemberContextTooltip);
