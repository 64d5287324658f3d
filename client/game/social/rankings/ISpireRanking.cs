namespace Tessary.Client.Game.Social.Rankings;

/// <summary>How far a member of the fellowship has climbed. The points are the encounters won.</summary>
public interface ISpireRanking : IRanking
{
    int PlayerId { get; }

    /// <summary>The orbs brought.</summary>
    int GuildContribution { get; }
}
