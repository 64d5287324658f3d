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

    /// <summary>Null shows the portrait of the quest giver.</summary>
    Sprite? MainImage { get; }

    /// <summary>The name in the tooltip of <see cref="MainImage"/>; null for no tooltip.</summary>
    string? QuestGiverName { get; }

    /// <summary>Null or empty for the mentor of the player's race, human or elven.</summary>
    string? QuestGiverId { get; }
}
