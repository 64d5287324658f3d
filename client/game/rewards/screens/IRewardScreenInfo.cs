using Tessary.Client.Engine.Ui.Dialogs;

namespace Tessary.Client.Game.Rewards.Screens;

/// <summary>What the reward window shows.</summary>
public interface IRewardScreenInfo : IAnnouncement
{
    IReadOnlyList<IReward> GetRewards();

    string GetRewardText();

    /// <summary>Null for the usual congratulations.</summary>
    string? CustomTitle { get; }

    /// <inheritdoc cref="CustomTitle"/>
    string? CustomHeadline { get; }

    /// <summary>Null shows a quest giver.</summary>
    Sprite? MainImage { get; }

    /// <summary>What a tap on the picture says; null for nothing.</summary>
    string? QuestGiverName { get; }

    /// <summary>Null or empty for the mentor of the player's people.</summary>
    string? QuestGiverId { get; }
}
